export type {ProgramSettings} from './settle';
export {createTimePickerItems} from './time-picker-items';
export {
  MultiCookerProgramSettings,
  type MultiCookerProgramSettingsProps,
} from './ui/multi-cooker-program-settings';
