export {Dial} from './dial';
export {type DialLook, INSIDE_HORIZONTAL_PADDING, useIndicatorLook, usePickerLook} from './look';
export {getCommonValue, type Range} from './range';
export {type DialHandle, type DialProps, useDial} from './use-dial';
