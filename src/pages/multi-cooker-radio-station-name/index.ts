export {MultiCookerRadioStationName} from './ui/multi-cooker-radio-station-name';
