export {SingleColorPicker} from './single-color-picker';
