export {initialLighting, type Light, type Lighting, reduceLighting} from './lighting';
export {type LightName, PICKER_COLORS} from './lights';
export {lightReadings} from './read';
