export type {DataPoints, TuyaReading} from './reading';
export {tuyaFamily} from './tuya-family';
