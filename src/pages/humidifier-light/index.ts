export {HumidifierLight} from './ui/humidifier-light-page/humidifier-light';
