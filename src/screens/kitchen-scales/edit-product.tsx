/*
 * Lets the weight of one product be typed anew. The uuid from the route finds the product, the
 * form starts from its weight in the route's unit, and a submit converts the text, updates the
 * product and goes back.
 */
import {updateProduct, useProduct} from '@/entities/products';
import {KitchenScalesEditProduct} from '@/pages/kitchen-scales-edit-product';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {convertWeight} from '@/shared/lib/antropometric-utils';
import {useMove} from '@/shared/routes';
import type {KitchenScalesRoutes} from './routes';

type Props = KitchenScalesRoutes['editProduct'] & {deviceId: string};

/** Corrects the weight of a product. */
export const EditProduct = ({deviceId, productUuid: uuid, unit}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: 'kitchenScalesProductUpdate'});
  const {back} = useMove();
  // A product that is not found gives an empty object, so the form opens with 0 instead of the
  // destructuring failing.
  const {weight} = useProduct(deviceId, uuid) ?? {};
  const save = (typed: string) => {
    // The update names the product by its uuid and holds just the new weight; the name and the
    // nutrients are not passed.
    updateProduct({deviceId, product: {uuid, weight: convertWeight({weight: Number(typed), system: unit})}});
    back();
  };
  return (
    <KitchenScalesEditProduct
      unit={unit}
      initialValues={{weight: String(weight?.[unit] ?? 0)}}
      onSubmit={({weight}) => save(weight)}
    />
  );
};
