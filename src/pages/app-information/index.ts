export {AppInformation} from './ui/app-information';
