export {AccountPasswordUpdate} from './ui/account-password-update';
