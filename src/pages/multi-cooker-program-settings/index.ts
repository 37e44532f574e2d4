export {
  MultiCookerProgramSettings,
  type MultiCookerProgramSettingsProps,
} from './ui/multi-cooker-program-settings';
