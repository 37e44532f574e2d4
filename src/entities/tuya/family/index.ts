export {type DataPoints, readDevice, type TuyaReading} from './reading';
export {tuyaFamily} from './tuya-family';
