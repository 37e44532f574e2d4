// Everything here is loaded at start: what needs a heavy library is imported from its own folder.
export {Button, type ButtonProps} from './button';
export {Checkbox, CheckboxAll, type CheckboxProps} from './checkbox';
export {DeviceButton, type DeviceButtonProps} from './device-button';
export {FilesFieldItem, type FilesFieldItemProps} from './files-field-item';
export {HeaderItem, type HeaderItemProps} from './header-item';
export {IconButton, type IconButtonProps} from './icon-button';
export {PresetButton, type PresetButtonProps} from './preset-button';
export {Radio, type RadioProps} from './radio';
export {ResponsiveSwitch, type ResponsiveSwitchProps} from './responsive-switch';
export {SeparatedTextItem, type SeparatedTextItemProps} from './separated-text-item';
export {TextField, type TextFieldProps} from './text-field';
export {TextInvertItem, type TextInvertItemProps} from './text-invert-item';
export {TextItem, type TextItemProps} from './text-item';
export {TextSlider, type TextSliderProps} from './text-slider';
