export {TemperaturePicker} from './temperature-picker';
