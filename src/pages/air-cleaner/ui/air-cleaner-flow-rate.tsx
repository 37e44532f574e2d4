import {TextSlider} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

export type AirCleanerFlowRateProps = {
  /** From 0 to 2. */
  fanSpeed?: number;
  disabled: boolean;
  onChangeFanSpeed: (speed: number) => void;
};

const title = 'Скорость потока воздуха';

export const AirCleanerFlowRate = ({fanSpeed = 0, disabled, onChangeFanSpeed}: AirCleanerFlowRateProps) => (
  <CardWithActions title={title}>
    <TextSlider
      aria-label={title}
      value={fanSpeed}
      minValue={0}
      maxValue={2}
      step={1}
      captions={['Низкая', 'Средняя', 'Высокая']}
      isDisabled={disabled}
      onChange={onChangeFanSpeed}
      py={12}
    />
  </CardWithActions>
);
