/*
 * Puts a stepped slider on a card and derives its range from the captions: three captions give 1
 * to 3, six give 1 to 6. The value counts from 1, so it is one more than the index of its caption.
 */
import {TextSlider} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

type Props = {
  /** From 1 upward. */
  humidity: number;
  /** One for each step. */
  captions: string[];
  disabled: boolean;
  onChange: (humidity: number) => void;
};

const title = 'Интенсивность увлажнения';

/** How much the humidifier sprays. */
export const HumidityAir = ({humidity, captions, disabled, onChange}: Props) => (
  <CardWithActions title={title} subCaption="Выбор степени увлажнения">
    <TextSlider
      aria-label={title}
      value={humidity}
      minValue={1}
      maxValue={captions.length}
      step={1}
      captions={captions}
      isDisabled={disabled}
      onChange={onChange}
      py={12}
    />
  </CardWithActions>
);
