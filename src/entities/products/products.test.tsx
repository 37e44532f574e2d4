/*
 * Checks the wording of weights, the sums of a dish and the store of weighed products. The store
 * test uses the one real `$productsStore`, and each of its steps builds on the one before, so
 * their order matters.
 */
import {convertWeight} from '@/shared/lib/antropometric-utils';
import {
  $productsStore,
  addProduct,
  deleteProduct,
  resetProductsForDevice,
  updateProduct,
} from './products-store';
import {sumProducts} from './products-total';
import {formatScalesWeight, type Unit} from './units';

const apple = {
  id: 'apple',
  name: 'Яблоко',
  calories: 52,
  proteinGrams: 0.3,
  fatGrams: 0.2,
  carbohydratesGrams: 14,
};

const weighed = (uuid: string, grams: number, product = apple) => ({
  ...product,
  uuid,
  weight: convertWeight({weight: grams, system: 'g'}),
});

// A pound has 16 ounces: 35.3 is 2 pounds and 3.3 ounces. The sign is written once, in front, so
// -21 reads as minus 1 pound 5, and a remainder of zero is left out.
test.each<[number, Unit, string]>([
  [250, 'g', '250 г'],
  [-50, 'g', '-50 г'],
  [0, 'oz', '0 ун.'],
  [16, 'oz', '1 фун.'],
  [35.3, 'oz', '2 фун. 3.3 ун.'],
  [-21, 'oz', '-1 фун. 5 ун.'],
])('%s %s reads "%s"', (weight, unit, text) => {
  expect(formatScalesWeight(weight, unit)).toBe(text);
});

test('nutrition follows the grams; shares are rounded one by one', () => {
  // The second apple has no weight and adds nothing: 150 g at 52 calories per 100 g make 78.
  expect(sumProducts([weighed('1', 150), apple])).toEqual({
    totalProducts: {weight: {g: 150, oz: 5.3}, calories: 78, protein: 0, fat: 0, carbohydrates: 21},
    totalProductsPercent: {proteinPercent: 2, fatPercent: 1, carbohydratesPercent: 97},
  });
  // Each nutrient comes to 10 g of 30, and 33.3 is rounded down three times.
  const even = {...apple, proteinGrams: 5, fatGrams: 5, carbohydratesGrams: 5};
  const {totalProducts, totalProductsPercent} = sumProducts([
    weighed('1', 100, even),
    weighed('2', 100, even),
  ]);
  expect(totalProducts.weight).toEqual({g: 200, oz: 7});
  expect(Object.values(totalProductsPercent)).toEqual([33, 33, 33]);
  expect(Object.values(sumProducts([]).totalProductsPercent)).toEqual([0, 0, 0]);
});

test('each scale has its own products, the last weighed first, and the same one twice', () => {
  addProduct({deviceId: 'other', product: weighed('a', 10)});
  addProduct({deviceId: 'scale', product: weighed('b', 20)});
  addProduct({deviceId: 'scale', product: weighed('c', 30)});
  // Kept from before the changes, so that `toBe` at the end proves that the other scale's entry is
  // still the very same object, not an equal copy.
  const other = $productsStore.getState().other;
  const uuids = () => $productsStore.getState().scale?.products.map(({uuid}) => uuid);
  expect(uuids()).toEqual(['c', 'b']);

  // Only the weight is named, so the apple's name and nutrition have to survive.
  updateProduct({deviceId: 'scale', product: {uuid: 'b', weight: {g: 99, oz: 3.5}}});
  deleteProduct({deviceId: 'scale', productUuid: 'c'});
  expect($productsStore.getState().scale?.products).toEqual([
    {...apple, uuid: 'b', weight: {g: 99, oz: 3.5}},
  ]);

  resetProductsForDevice({deviceId: 'scale'});
  expect(uuids()).toEqual([]);
  expect($productsStore.getState().other).toBe(other);
});
