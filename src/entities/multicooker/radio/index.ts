export {splitRadioFrequency} from './frequency';
export {canSave, newRadio, reduceRadio} from './radio';
export {COUNT_STATIONS, type RadioStation, readStations, useRadio} from './stations';
