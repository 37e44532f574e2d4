export {canSave, newRadio, reduceRadio} from './radio';
export {type RadioStation, readStations, useRadio} from './stations';
