export {HumidifierSchedule} from './humidifier-schedule';
