import {useCallback, useEffect, useRef} from 'react';
import {GestureDetector} from 'react-native-gesture-handler';
import {drags} from '@/shared/platform/drags';
import {Track, type TrackProps} from './track';
import {useThumb} from './use-thumb';

export type SliderProps = TrackProps & {
  /** Hears of a value when the finger lets go of it, and not twice of the same. */
  onChange?: (value: number) => void;
};

export const Slider = ({onChange, ...track}: SliderProps) => {
  const {value, isDisabled = false} = track;
  const reported = useRef<number>(undefined);
  // Where the slider does not stay at what it reported, choosing the same again is news.
  const forget = useCallback(() => {
    if (value !== reported.current) reported.current = undefined;
  }, [value]);
  useEffect(forget, [forget]);

  const report = (released: number) => {
    if (released === reported.current) return;
    reported.current = released;
    onChange?.(released);
  };
  const {place, gesture, handlers} = useThumb({...track, isDisabled, onRelease: report, onReturn: forget});
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Track
        ref={drags.keepFromPage}
        {...track}
        {...handlers}
        role="slider"
        aria-disabled={isDisabled}
        place={place}
      />
    </GestureDetector>
  );
};
