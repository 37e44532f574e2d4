/*
 * Offers the two water modes as a slider with two places, translating between a mode and its index
 * in `modes` both ways.
 */
import type {WaterMode} from '@/entities/pet-supplies';
import {Box} from '@/shared/ui/atoms';
import {TextSlider} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

type Props = {mode: WaterMode; isDisabled?: boolean; onChange: (mode: WaterMode) => void};

/**
 * The order has to match the captions and the range from 0 to 1: place 0 is `continuous`, place 1
 * `intermittent`. A place outside the array falls back to `continuous`.
 */
const modes: WaterMode[] = ['continuous', 'intermittent'];

export const WaterVolume = ({mode, isDisabled, onChange}: Props) => (
  <CardWithActions title="Режим подачи воды" color="primary">
    <Box py={12}>
      <TextSlider
        aria-label="Режим подачи воды"
        value={modes.indexOf(mode)}
        minValue={0}
        maxValue={1}
        step={1}
        captions={['Непрерывный', 'Прерывистый']}
        isDisabled={isDisabled}
        onChange={place => onChange(modes[place] ?? 'continuous')}
      />
    </Box>
  </CardWithActions>
);
