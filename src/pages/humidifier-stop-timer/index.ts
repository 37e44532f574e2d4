export {HumidifierStopTimer} from './humidifier-stop-timer-page/humidifier-stop-timer';
