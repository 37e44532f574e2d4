export {Humidifier, type HumidifierProps} from './ui/humidifier-page/humidifier';
