export {useHumidifier} from './use-humidifier';
