export {
  MultiCookerRadioStationName,
  type MultiCookerRadioStationNameProps,
} from './ui/multi-cooker-radio-station-name';
