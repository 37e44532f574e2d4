export {MainNoDevice} from './main-no-device';
