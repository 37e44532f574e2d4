export {AccountPasswordUpdateSuccess} from './ui/account-password-update-success';
