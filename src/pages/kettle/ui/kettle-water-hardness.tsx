/*
 * Puts the water hardness slider on a card. Whole steps from -5 to 5 give eleven positions with 0
 * in the middle, while the three captions name just soft, medium and hard.
 */
import {TextSlider} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

export type KettleWaterHardnessProps = {
  /** From -5 to 5. */
  waterHardness: number;
  /**
   * Worked out by the sheet from the status and its own hardness flag.
   */
  disabled: boolean;
  onChangeWaterHardness: (hardness: number) => void;
};

export const KettleWaterHardness = ({
  waterHardness,
  disabled,
  onChangeWaterHardness,
}: KettleWaterHardnessProps) => (
  <CardWithActions title="Smart boil" subCaption="Выбор степени жёсткости воды">
    <TextSlider
      aria-label="Жёсткость воды"
      value={waterHardness}
      minValue={-5}
      maxValue={5}
      step={1}
      captions={['Мягкая', 'Средняя', 'Жесткая']}
      isDisabled={disabled}
      onChange={onChangeWaterHardness}
      py="12px"
    />
  </CardWithActions>
);
