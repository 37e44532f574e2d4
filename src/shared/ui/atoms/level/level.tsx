import {useDerivedValue} from 'react-native-reanimated';
import {placeOf, Track, type TrackProps} from '../slider';

/** Looks like a slider, but only shows what the caller sets. */
export const Level = ({value, ...track}: TrackProps) => {
  const {minValue, maxValue, step} = track;
  const place = useDerivedValue(() => placeOf(value, {minValue, maxValue, step}));
  return <Track {...track} value={value} place={place} role="progressbar" />;
};
