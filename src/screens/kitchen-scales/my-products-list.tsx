/*
 * Lists the person's own products and lets them be added, opened and deleted. One query feeds the
 * screen: useWait takes the loading and retry state from it, and useRefreshing wraps its refetch.
 * Deleting is a mutation of its own, whose loading flag goes to the page and not to the list
 * inside it. Creating and opening lead to the detail routes, which read the same query.
 */
import {useDeleteProductsMy, useGetProductsMy} from '@/entities/products';
import {
  MyProductsFailed,
  MyProductsPage,
  MyProductsList as Products,
} from '@/pages/kitchen-scales-my-products';
import {useWait} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {fadeRows} from '@/shared/lib/fade-rows';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';
import type {KitchenScalesRoutes} from './routes';

/** The person's own products, as the cloud keeps them. */
export const MyProductsList = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'kitchenScalesUserProductList'});
  const {to} = useMove<KitchenScalesRoutes>();
  const listed = useGetProductsMy({onError: tellNotRead});
  const {isLoading, onRetry} = useWait(listed);
  const {isRefreshing, onRefresh} = useRefreshing(listed.refetch);
  // The rows fade only after a deletion has succeeded; a failed one brings a message instead.
  const {send, isLoading: isDeleting} = useDeleteProductsMy({onSuccess: fadeRows, onError: tellNotDeleted});
  const setHeaderButton = useHeaderButton();
  const create = () => to('myProductsCreate');

  // Discards what send returns, as the outcome is dealt with by onSuccess and onError above.
  const remove = useHandler(({id}: {id: string}) => void send(id));
  const open = useHandler(({id}: {id: string}) => to('myProductsDetail', {productId: id}));

  // An onRetry from useWait means that the failure page takes the place of the whole list. The
  // hooks all stand above this return, because React needs them called in the same order on every
  // render.
  if (onRetry) return <MyProductsFailed onRetry={onRetry} />;
  return (
    <MyProductsPage isLoading={isDeleting} onAddPress={create} setHeaderButton={setHeaderButton}>
      <Products
        products={listed.data?.data.userProducts ?? []}
        isLoading={isLoading}
        isRefreshing={isRefreshing}
        onRefresh={onRefresh}
        onProductAdd={create}
        onProductPress={open}
        onProductRemove={remove}
      />
    </MyProductsPage>
  );
};

const tellNotRead = snackOnFailure('Ошибка получения списка продуктов. Попробуйте ещё раз.');
const tellNotDeleted = snackOnFailure('Ошибка удаления продукта. Попробуйте ещё раз.');
