/*
 * Shows the state of a fountain at a glance: water level, what is left of the filter in percent
 * and days until cleaning, all over a background shape. Everything is worked out from the props at
 * each render.
 */
import {valueToPercent} from '@/shared/lib/numbers';
import {Box, Icon, SteadyLetters, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

export type PetWaterSuppliesStatusPanelProps = {
  waterLevel?: string;
  /** Days that the filter still serves, of `filterLife`. */
  filterDays: number;
  filterLife: number;
  /** Days until the fountain has to be cleaned. */
  pumpTime: number;
};

export const PetWaterSuppliesStatusPanel = ({
  waterLevel = '',
  filterDays,
  filterLife,
  pumpTime,
}: PetWaterSuppliesStatusPanelProps) => {
  // With `normal` the upper wave takes the accent colour and the lower one the surface colour. Any
  // other level, a missing one too, swaps them.
  const isFull = waterLevel === 'normal';
  const {accent, surface} = useTheme().palette.content;
  // A filter life of zero or less shows 0 % and never reaches the division into percent.
  const filter = filterLife > 0 ? valueToPercent(filterDays, filterLife) : 0;
  return (
    <Box alignSelf="center" width={215} height={210} alignItems="center" justifyContent="space-evenly">
      <Box position="absolute">
        <Icon name="IconRectangle" />
      </Box>
      <Icon name="IconWave2" strictColor={isFull ? accent : surface} />
      <SteadyLetters>
        <Typography variant="caption1">Уровень воды</Typography>
        <Typography variant="h1">{levels[waterLevel] ?? 'Низкий'}</Typography>
        <Typography variant="caption1">{`Фильтр - ${filter} %`}</Typography>
        <Typography variant="caption1">{`До очистки - ${pumpTime} дн`}</Typography>
      </SteadyLetters>
      <Icon name="IconWave" strictColor={isFull ? surface : accent} />
    </Box>
  );
};

/**
 * Partial, because other levels may arrive: whatever is not listed here is shown as "Низкий".
 */
const levels: Partial<Record<string, string>> = {normal: 'Норма', empty: 'Пусто'};
