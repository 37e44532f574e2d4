export {AccountAlreadyExists} from './ui/account-already-exists';
