/*
 * Shows the totals in one card: a skeleton while they load, then up to two rows of figures.
 * Protein, fat and carbohydrates appear only when there are products, but weight and calories stay
 * for an empty list too.
 */
import {formatScalesWeight, type ProductsTotal, type Unit} from '@/entities/products';
import {BaseCard} from '@/shared/ui/atoms';
import {StatRow} from '@/shared/ui/molecules';
import {Skeleton} from './skeleton';

export type WeightBlockProps = {
  data: ProductsTotal['totalProducts'];
  /**
   * Picks one of the weights that data already holds, so nothing is converted here: with {g: 81,
   * oz: 2.9} and "oz", 2.9 goes to formatScalesWeight.
   */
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
          <StatRow
            gap={4}
            cards={[
              {value: `${data.protein}г`, caption: 'Белки'},
              {value: `${data.fat}г`, caption: 'Жиры'},
              {value: `${data.carbohydrates}г`, caption: 'Углеводы'},
            ]}
          />
        )}
        <StatRow
          gap={4}
          cards={[
            {value: formatScalesWeight(data.weight[unit], unit), caption: 'Общий вес продуктов', share: 2},
            {value: String(data.calories), caption: 'кКал'},
          ]}
        />
      </>
    )}
  </BaseCard>
);
