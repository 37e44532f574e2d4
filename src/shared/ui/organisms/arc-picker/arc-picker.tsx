import type {ReactNode} from 'react';
import {adjustable} from '../../adjustable';
import {BaseCard, Box, SteadyLetters} from '../../atoms';
import {Dial, type DialLook, type DialProps, INSIDE_HORIZONTAL_PADDING, useDial} from '../arc-dial';
import {type ReadingLines, Readings} from './readings';
import {ScaleEnd} from './scale-end';
import {StepButton} from './step-button';

export type ArcPickerProps = DialProps & ReadingLines;

type Props = ArcPickerProps & {
  unit: string;
  /** What a press on plus or minus adds or takes; picked values are its multiples. */
  stepSize: number;
  look: DialLook;
  badge?: ReactNode;
};

/** A card with a large dial on which a value is picked by dragging or step by step. */
export const ArcPicker = ({unit, stepSize, look, badge, ...props}: Props) => {
  const {minValue, maxValue, value, disabled, isLocked} = props;
  const {dial, step} = useDial(props, look, stepSize);
  return (
    <BaseCard
      width={look.size + 2 * INSIDE_HORIZONTAL_PADDING}
      height={look.size}
      alignItems="center"
      justifyContent="center"
    >
      <Dial
        {...dial}
        {...adjustable(step)}
        role="slider"
        aria-label={props.statusText}
        aria-disabled={isLocked}
        aria-valuemin={minValue}
        aria-valuemax={maxValue}
        aria-valuenow={value}
        aria-valuetext={`${disabled ? 0 : value}${unit}`}
      />
      <SteadyLetters>
        <Readings {...props} angle={dial.angle} range={dial.range} unit={unit} />
        <Box position="absolute" bottom={Math.min(55, look.size / 2 - BADGE_REACH)}>
          {badge}
        </Box>
        <ScaleEnd place={{right: '73%'}} text={`${minValue}${unit}`} disabled={disabled} />
        <ScaleEnd place={{left: '73%'}} text={`${maxValue}${unit}`} disabled={disabled} />
      </SteadyLetters>
      <StepButton direction={-1} isLocked={isLocked} onPress={step} />
      <StepButton direction={1} isLocked={isLocked} onPress={step} />
    </BaseCard>
  );
};

/** From the dial's middle down to the lower edge of a badge that just leaves the readings free. */
const BADGE_REACH = 96;
