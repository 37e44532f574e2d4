export {AccountUpdate} from './ui/account-update';
