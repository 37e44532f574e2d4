export {initialLighting, reduceLighting} from './lighting';
export {type LightName, PICKER_COLORS} from './lights';
export {lightReadings} from './read';
