export {Picker} from './picker';
