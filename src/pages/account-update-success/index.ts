export {AccountUpdateSuccess} from './ui/account-update-success';
