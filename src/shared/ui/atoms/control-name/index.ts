export {ControlName, useControlName} from './control-name';
