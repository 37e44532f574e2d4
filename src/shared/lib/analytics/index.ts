export {type ScreenView, trackScreenChange, useTrackScreenView} from './track-screen-view';
