import {formatScalesWeight, type ProductsTotal, type Unit} from '@/entities/products';
import {BaseCard, Box} from '@/shared/ui/atoms';
import {StatCard, type StatCardProps} from '@/shared/ui/molecules';
import {Skeleton} from './skeleton';

export type WeightBlockProps = {
  data: ProductsTotal['totalProducts'];
  unit: Unit;
  isLoading: boolean;
  isProductsExist: boolean;
};

/** What all products weigh together, and what is in them. */
export const WeightBlock = ({data, unit, isLoading, isProductsExist}: WeightBlockProps) => (
  <BaseCard p={12} style={{gap: 4}}>
    {isLoading ? (
      <Skeleton />
    ) : (
      <>
        {isProductsExist && (
          <Box flexDirection="row" style={{gap: 4}}>
            <Figure value={`${data.protein}г`} caption="Белки" />
            <Figure value={`${data.fat}г`} caption="Жиры" />
            <Figure value={`${data.carbohydrates}г`} caption="Углеводы" />
          </Box>
        )}
        <Box flexDirection="row" style={{gap: 4}}>
          <Figure
            value={formatScalesWeight(data.weight[unit], unit)}
            caption="Общий вес продуктов"
            share={2}
          />
          <Figure value={String(data.calories)} caption="кКал" />
        </Box>
      </>
    )}
  </BaseCard>
);

type FigureProps = Pick<StatCardProps, 'value' | 'caption'> & {
  /** In thirds of the row. */
  share?: number;
};

const Figure = ({share = 1, ...texts}: FigureProps) => (
  <Box flex={share}>
    <StatCard color="secondary" {...texts} />
  </Box>
);
