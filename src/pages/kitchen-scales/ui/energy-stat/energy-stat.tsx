/*
 * Draws the shares as a coloured bar and, in the full form, as three cards below it under a
 * heading. Bar and cards are both built from the nutrients table, so their order and colours
 * agree.
 */
import type {ProductsTotal} from '@/entities/products';
import {BaseCard, Box, Icon, Typography} from '@/shared/ui/atoms';
import {LineProgress, StatRow} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';
import {Skeleton} from './skeleton';

export type EnergyStatProps = {
  /**
   * The cards print these numbers as they come, so any rounding has to be done before.
   */
  data: ProductsTotal['totalProductsPercent'];
  isLoading: boolean;
  /** The bar alone. */
  onlyProgress: boolean;
};

/** How proteins, fats and carbohydrates share what they weigh together. */
export const EnergyStat = ({data, isLoading, onlyProgress}: EnergyStatProps) => {
  const {secondary} = useTheme().palette.text;
  // The heading and the cards belong to the full form; the bar is in both.
  const isFull = !onlyProgress;
  return (
    <BaseCard p={12} style={{gap: 12}}>
      {isFull && (
        <Box>
          <Typography variant="title2">График БЖУ</Typography>
          <Typography variant="caption1" color={secondary}>
            Процент от общего веса нутриентов
          </Typography>
        </Box>
      )}
      {isLoading ? (
        <Skeleton />
      ) : (
        <>
          <LineProgress values={nutrients.map(({name, color}) => ({valuePercent: data[name], color}))} />
          {isFull && (
            <StatRow
              gap={4}
              cards={nutrients.map(({name, color, caption}) => ({
                value: `${data[name]}%`,
                caption,
                icon: <Icon name="IconBullit" size={16} color={color} />,
              }))}
            />
          )}
        </>
      )}
    </BaseCard>
  );
};

/**
 * Each name is a key of the data. "as const" keeps the names literal, which data[name] needs to
 * type-check.
 */
const nutrients = [
  {name: 'proteinPercent', caption: 'Белки', color: 'info'},
  {name: 'fatPercent', caption: 'Жиры', color: 'accent'},
  {name: 'carbohydratesPercent', caption: 'Углеводы', color: 'success'},
] as const;
