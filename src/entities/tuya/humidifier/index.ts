export {useHumidifier} from './humidifier';
