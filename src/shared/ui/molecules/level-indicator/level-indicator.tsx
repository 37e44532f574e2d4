import {Level} from '../../atoms';
import {CaptionedTrack, type CaptionedTrackProps} from '../text-slider';

export type LevelIndicatorProps = CaptionedTrackProps & {
  value: number;
  minValue: number;
  maxValue: number;
  step: number;
  isDisabled?: boolean;
};

/** A level that only shows its value, with icons beside and captions below. For pages to come: none shows it. */
export const LevelIndicator = ({
  value,
  minValue,
  maxValue,
  step,
  isDisabled,
  ...frame
}: LevelIndicatorProps) => (
  <CaptionedTrack {...frame}>
    <Level {...{value, minValue, maxValue, step, isDisabled}} />
  </CaptionedTrack>
);
