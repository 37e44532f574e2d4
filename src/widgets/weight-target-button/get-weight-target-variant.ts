import {convert} from '@/shared/lib/antropometric-utils';
import {toFixedNumber} from '@/shared/lib/numbers';
import type {DeviceButtonProps} from '@/shared/ui/molecules';

type Weights = {
  /** Grams, as is the current weight. */
  target: number | null;
  /** Undefined before the first weighing. */
  current: number | undefined;
};

/** What the button says of the way to the target. */
export const getWeightTargetVariant = ({
  target,
  current,
}: Weights): Pick<DeviceButtonProps, 'icon' | 'title' | 'description'> => {
  if (target === null) {
    return {icon: 'IconStarOn', title: 'Отслеживайте успехи', description: 'Установите себе цель веса'};
  }
  if (target === current) {
    return {icon: 'IconCheckOn', title: 'Цель достигнута!', description: 'Теперь можно назначить новую цель'};
  }
  const [wanted, weighed] = [target, current ?? 0].map(convert.gramsToKilograms) as [number, number];
  const difference = toFixedNumber(Math.abs(wanted - weighed), 1);
  return {
    icon: 'IconStarOn',
    title: `Цель ${wanted} кг`,
    description: weighed ? `До цели ещё ${difference} кг` : undefined,
  };
};
