export {AccountNotFound} from './ui/account-not-found';
