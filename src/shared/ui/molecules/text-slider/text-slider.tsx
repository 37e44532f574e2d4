/*
 * Joins a Slider to a captioned frame and gives its value a spoken text. With captions, that text
 * is the caption exactly at the value, or else the number; without them it is left undefined.
 */
import {Slider, type SliderProps} from '../../atoms';
import type {SpacingProps} from '../../style-props';
import {CaptionedTrack, type CaptionedTrackProps} from './captioned-track';

/**
 * Spacing props stand directly among the others and reach the frame through the rest of the props.
 */
export type TextSliderProps = Omit<SliderProps, 'sx'> &
  Pick<CaptionedTrackProps, 'startIcon' | 'endIcon' | 'captions'> &
  SpacingProps;

export const TextSlider = ({
  value,
  minValue,
  maxValue,
  step,
  isDisabled,
  onChange,
  'aria-label': label,
  ...frame
}: TextSliderProps) => (
  <CaptionedTrack {...frame} iconColor={isDisabled ? 'disable' : 'primary'}>
    <Slider
      {...{value, minValue, maxValue, step, isDisabled, onChange}}
      aria-label={label}
      aria-valuetext={frame.captions && (captionAt(value, minValue, maxValue, frame.captions) ?? `${value}`)}
    />
  </CaptionedTrack>
);

/** The captions are spread over the scale: a value between two of them has none. */
const captionAt = (value: number, minValue: number, maxValue: number, captions: string[]) =>
  captions[((value - minValue) * (captions.length - 1)) / (maxValue - minValue)];
