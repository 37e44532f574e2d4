/*
 * Adds up what lies on one scale and works out the share of each nutrient. The hook sums again
 * only when the list is another array, which works because the store replaces lists and doesn't
 * change them in place.
 */
import {useMemo} from 'react';
import {G_PRECISION, OZ_PRECISION} from '@/shared/lib/antropometric-utils';
import {toFixedNumber} from '@/shared/lib/numbers';
import {type ScalesProduct, useProducts} from './products-store';

/** What a dish is made of. The shares are rounded one by one: three thirds are 99 per cent. */
export const sumProducts = (products: ScalesProduct[]) => {
  const sum = (amountOf: (product: ScalesProduct) => number) =>
    products.reduce((total, product) => total + amountOf(product), 0);
  /** Nutrition is told of 100 grams. */
  const eaten = (name: 'calories' | 'proteinGrams' | 'fatGrams' | 'carbohydratesGrams') =>
    sum(({weight, ...product}) => (product[name] / 100) * (weight?.g ?? 0));

  // These stay unrounded for the shares. Sums of 0.45 g of protein, 0.3 g of fat and 21 g of
  // carbohydrates make 21.75 g, so protein gets 2 per cent although its total is shown as 0.
  const protein = eaten('proteinGrams');
  const fat = eaten('fatGrams');
  const carbohydrates = eaten('carbohydratesGrams');
  const nutrients = protein + fat + carbohydrates;
  // Without the check for zero an empty list would divide 0 by 0 and give NaN.
  const percent = (grams: number) => (nutrients === 0 ? 0 : toFixedNumber((grams / nutrients) * 100, 0));
  return {
    totalProducts: {
      weight: {
        g: toFixedNumber(
          sum(({weight}) => weight?.g ?? 0),
          G_PRECISION,
        ),
        oz: toFixedNumber(
          sum(({weight}) => weight?.oz ?? 0),
          OZ_PRECISION,
        ),
      },
      calories: toFixedNumber(eaten('calories'), 0),
      protein: toFixedNumber(protein, 0),
      fat: toFixedNumber(fat, 0),
      carbohydrates: toFixedNumber(carbohydrates, 0),
    },
    totalProductsPercent: {
      proteinPercent: percent(protein),
      fatPercent: percent(fat),
      carbohydratesPercent: percent(carbohydrates),
    },
  };
};

export type ProductsTotal = ReturnType<typeof sumProducts>;

export const useProductsTotal = (deviceId: string): ProductsTotal => {
  const products = useProducts(deviceId);
  return useMemo(() => sumProducts(products), [products]);
};
