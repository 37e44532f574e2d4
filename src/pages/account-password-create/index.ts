export {AccountPasswordCreate} from './ui/account-password-create';
