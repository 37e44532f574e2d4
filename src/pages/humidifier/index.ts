export {Humidifier} from './ui/humidifier-page/humidifier';
