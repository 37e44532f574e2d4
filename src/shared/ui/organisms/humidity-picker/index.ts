export {HumidityPicker} from './humidity-picker';
