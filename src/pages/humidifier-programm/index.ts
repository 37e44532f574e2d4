export {HumidifierProgramm} from './ui/humidifier-programm-page/humidifier-programm';
