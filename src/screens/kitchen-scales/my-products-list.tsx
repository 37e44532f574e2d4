import {useDeleteProductsMy, useGetProductsMy} from '@/entities/products';
import {
  MyProductsFailed,
  MyProductsPage,
  MyProductsList as Products,
} from '@/pages/kitchen-scales-my-products';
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
  const {data, isLoading, isError, refetch} = useGetProductsMy({onError: tellNotRead});
  const {isRefreshing, onRefresh} = useRefreshing(refetch);
  const {send, isLoading: isDeleting} = useDeleteProductsMy({onSuccess: fadeRows, onError: tellNotDeleted});
  const setHeaderButton = useHeaderButton();
  const create = () => to('myProductsCreate');

  const remove = useHandler(({id}: {id: string}) => void send(id));
  const open = useHandler(({id}: {id: string}) => to('myProductsDetail', {productId: id}));

  if (isError) return <MyProductsFailed onRetry={onRefresh} />;
  return (
    <MyProductsPage isLoading={isDeleting} onAddPress={create} setHeaderButton={setHeaderButton}>
      <Products
        products={data?.data.userProducts ?? []}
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
