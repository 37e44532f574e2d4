import {countTrays} from '@/entities/meal-plan';
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import {DoubleLotok, type DoubleLotokProps} from '@/shared/ui/organisms/double-lotok';
import {PortionStrip} from './portion-strip';

export const MAX_PORTIONS = 20;

export type FeedPortionsProps = Pick<DoubleLotokProps, 'isActiveFirstLotok' | 'onPressLotok'> & {
  /** The feeder's data points. */
  dpMap: {manual_feed?: string; manual_feed2?: string};
  /** What the chooser of trays says of each. */
  manualFeed: number;
  manualFeed2: number;
  /** Of the active tray. */
  portions: number;
  minPortions: 0 | 1;
  onPressPortionNumber: (portions: number) => void;
};

/** How many portions come out of which tray. */
export const FeedPortions = ({portions, minPortions, onPressPortionNumber, ...trays}: FeedPortionsProps) => {
  const hasTwoTrays = countTrays(trays.dpMap) === 2;
  return (
    <Box style={{gap: 12}}>
      {hasTwoTrays && <DoubleLotok {...trays} />}
      <Box flexDirection="row" alignItems="center">
        <Icon name="IconArrowLeftOff" size={24} color="disable" />
        <PortionStrip
          // The other tray's row starts at its own portions.
          key={String(trays.isActiveFirstLotok)}
          min={minPortions}
          max={MAX_PORTIONS}
          chosen={portions}
          onChoose={onPressPortionNumber}
        />
        <Icon name="IconArrowRightOff" size={24} color="disable" />
      </Box>
      <Typography variant="caption1" textAlign="center">
        {hasTwoTrays ? 'Выбор лотка и режима кормления' : 'Выбор режима кормления'}
      </Typography>
    </Box>
  );
};
