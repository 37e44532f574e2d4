export {AccountPhoneEnter} from './ui/account-phone-enter';
