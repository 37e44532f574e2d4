export {AccountPersonalCreate} from './ui/account-personal-create';
