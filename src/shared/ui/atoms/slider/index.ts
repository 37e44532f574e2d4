export {placeOf} from './scale';
export {Slider, type SliderProps} from './slider';
export {Track, type TrackProps} from './track';
