// Everything here is loaded at start. `ChartHero`, which needs the calendar's words, is imported from its own folder.
export {Button, type ButtonProps} from './button';
export {Checkbox, CheckboxAll, type CheckboxProps} from './checkbox';
export {ColorPicker, type ColorPickerProps} from './color-picker';
export {DeviceButton, type DeviceButtonProps, DeviceButtonRow} from './device-button';
export {FastImgContainer, type FastImgContainerProps} from './fast-img-container';
export {FilesFieldItem, type FilesFieldItemProps} from './files-field-item';
export {FloatingButton, type FloatingButtonProps} from './floating-button';
export {HeaderItem, type HeaderItemProps} from './header-item';
export {IconButton, type IconButtonProps} from './icon-button';
export {LevelIndicator, type LevelIndicatorProps} from './level-indicator';
export {LineProgress, type LineProgressProps} from './line-progress';
export {PresetButton, type PresetButtonProps} from './preset-button';
export {PresetRow, type PresetRowProps} from './preset-row';
export {ProgramCard, type ProgramCardProps} from './program-card';
export {
  type BarRowProps,
  ProgressIndicator,
  ProgressIndicatorAirCleanerWithoutAnimation,
  ProgressIndicatorKettleWithoutAnimation,
  ProgressIndicatorWithoutAnimation,
} from './progress-indicator';
export {Radio, type RadioProps} from './radio';
export {ResponsiveSwitch, type ResponsiveSwitchProps} from './responsive-switch';
export {SearchField, type SearchFieldProps} from './search-field';
export {SeparatedTextItem, type SeparatedTextItemProps} from './separated-text-item';
export {SingleColorPicker, type SingleColorPickerProps} from './single-color-picker';
export {Snack, type SnackProps} from './snack';
export {StatCard, type StatCardProps} from './stat-card';
export {type Tab, Tabs, type TabsProps} from './tabs';
export {TextField, type TextFieldProps} from './text-field';
export {TextInvertItem, type TextInvertItemProps} from './text-invert-item';
export {TextItem, type TextItemProps} from './text-item';
export {TextSlider, type TextSliderProps} from './text-slider';
