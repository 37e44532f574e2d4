/*
 * Turns a product found by the search into a weighed one for this device. The route's productId
 * and queryString find it in the cache, the form gives the weight as text, and convertWeight reads
 * that text in the route's unit before addProduct gets the result.
 */
import {addProduct, type ScalesProduct, useGetProductFromCache} from '@/entities/products';
import {KitchenScalesAddProductPage} from '@/pages/kitchen-scales-add-product';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {convertWeight} from '@/shared/lib/antropometric-utils';
import {deviceInfo} from '@/shared/platform/device';
import {useMove} from '@/shared/routes';
import type {KitchenScalesRoutes} from './routes';

type Props = KitchenScalesRoutes['addProduct'] & {deviceId: string};

/** Adds a product that the search has found, with a weight typed by hand. */
export const AddProduct = ({deviceId, unit, ...found}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: 'kitchenScalesProductAdd'});
  const {toTop} = useMove();
  const product = useGetProductFromCache(found);
  const add = (product: ScalesProduct, typed: string) => {
    const weight = convertWeight({weight: Number(typed), system: unit});
    // A fresh uuid for each addition keeps two weighings of the same product apart, since editing
    // and deleting go by uuid.
    addProduct({deviceId, product: {...product, uuid: deviceInfo.uuid(), weight}});
    toTop();
  };
  // While the product is not in the cache a submit does nothing: no product is added and the
  // screen stays.
  return <KitchenScalesAddProductPage unit={unit} onSubmit={({weight}) => product && add(product, weight)} />;
};
