export {CaptionedTrack, type CaptionedTrackProps} from './captioned-track';
export {TextSlider, type TextSliderProps} from './text-slider';
