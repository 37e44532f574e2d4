export {SupportSuccess} from './ui/support-success';
