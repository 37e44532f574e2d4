// Everything here is loaded at start. `ChartHero`, which needs the calendar's words, is imported from its own folder.
export {Button, type ButtonProps} from './button';
export {Checkbox, CheckboxAll} from './checkbox';
export {ColorPicker, type ColorPickerProps} from './color-picker';
export {DeviceButton, type DeviceButtonProps, DeviceButtonRow} from './device-button';
export {FastImgContainer} from './fast-img-container';
export {FilesFieldItem} from './files-field-item';
export {FloatingButton} from './floating-button';
export {HeaderItem} from './header-item';
export {IconButton} from './icon-button';
export {LevelIndicator} from './level-indicator';
export {LineProgress} from './line-progress';
export {PresetButton} from './preset-button';
export {PresetRow} from './preset-row';
export {ProgramCard} from './program-card';
export {
  ProgressIndicator,
  ProgressIndicatorAirCleanerWithoutAnimation,
  ProgressIndicatorKettleWithoutAnimation,
  ProgressIndicatorWithoutAnimation,
} from './progress-indicator';
export {Radio} from './radio';
export {ResponsiveSwitch} from './responsive-switch';
export {SearchField} from './search-field';
export {SeparatedTextItem} from './separated-text-item';
export {SingleColorPicker} from './single-color-picker';
export {Snack} from './snack';
export {StatCard, StatRow} from './stat-card';
export {type Tab, Tabs} from './tabs';
export {TextField, type TextFieldProps} from './text-field';
export {TextInvertItem} from './text-invert-item';
export {TextItem, type TextItemProps} from './text-item';
export {TextSlider, type TextSliderProps} from './text-slider';
