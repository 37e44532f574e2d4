/*
 * Creates or changes one of the person's own products with a single form. The product is looked up
 * in the list query rather than requested by itself; toValues turns it into form text, and
 * toRequest turns submitted values back into a request. With a productId the save goes through the
 * put mutation, without one through the post, and back is handed to send in either case. A shared
 * product also brings up a notice about moderation.
 */
import {useState} from 'react';
import {useGetProductsMy, usePostProductsMy, usePutProductsMy} from '@/entities/products';
import {MyProductsDetailPage, type ProductValues} from '@/pages/kitchen-scales-my-products-detail';
import type {CreateUserProductRequest as Product} from '@/shared/api';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useLeaveWhenGone} from '@/shared/lib/navigation';
import {alert} from '@/shared/platform/alert';
import {useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';
import type {KitchenScalesRoutes} from './routes';

export const MyProductsCreate = () => <MyProductsDetails />;

/** A product of the person's own, to be changed; without an id it is a new one. */
export const MyProductsDetails = ({productId}: {productId?: string}) => {
  const screen = productId ? 'kitchenScalesUserProductDetails' : 'kitchenScalesUserProductCreate';
  useTrackScreenView({screenClass: 'devices', screen});
  const {to, back} = useMove<KitchenScalesRoutes>();
  const {data} = useGetProductsMy();
  const products = data?.data.userProducts ?? [];
  // Undefined for a new product, but also while the list is loading and once the product has left
  // it; the condition for leaving below tells these apart.
  const edited = products.find(({id}) => id === productId);
  const [added, setAdded] = useState<string>();
  const creation = usePostProductsMy({
    onSuccess: (_answer, product) => tellOfModeration(product),
    onError: tellNotAdded,
  });
  const change = usePutProductsMy({
    // The submitted product may lack fields, so it is laid over the edited one: when shared is not
    // among the changes, the notice goes by the flag the product already had.
    onSuccess: (_answer, {product}) => tellOfModeration({...edited, ...product}),
    onError: tellNotChanged,
  });
  const isLoading = creation.isLoading || change.isLoading;
  // Leaves for the list only when the data has come without this product. Before the data is there
  // a missing product proves nothing, and while a save is running the check is held off.
  useLeaveWhenGone(Boolean(productId && data && !edited && !isLoading), () => to('myProductsList'));
  const save = (values: Partial<ProductValues>) => {
    const product = toRequest(values);
    if (productId) return change.send({productId, product}, back);
    setAdded(product.name);
    // The cast relies on the form handing over all values for a new product, since toRequest types
    // its result as partial.
    return creation.send(product as Product, back);
  };
  return (
    <MyProductsDetailPage
      initialValues={edited && toValues(edited)}
      // Once a new one is there, though the answer was lost, its name is not taken by another.
      productNames={products.map(({name}) => name).filter(name => name !== (edited?.name.trim() ?? added))}
      isLoading={isLoading}
      hasFailed={change.isError}
      onSubmit={save}
      setHeaderButton={useHeaderButton()}
    />
  );
};

const toValues = (product: Product): ProductValues => ({
  title: product.name.trim(),
  proteins: String(product.proteinGrams),
  fats: String(product.fatGrams),
  carbohydrates: String(product.carbohydratesGrams),
  totalKKal: String(product.calories),
  isSaveForAllUsers: product.shared,
});

/**
 * Takes whatever part of the form's values is given and leaves absent ones out of the request. For
 * example, {title: ' Tea ', proteins: '3'} becomes {name: 'Tea', proteinGrams: 3}.
 */
const toRequest = ({title, isSaveForAllUsers: shared, ...numbers}: Partial<ProductValues>) => {
  const request: Partial<Product> = {
    ...(title && {name: title.trim()}),
    ...(shared !== undefined && {shared}),
  };
  // What is left after the title and the shared flag is numbers typed as text. A new form field
  // must therefore either be taken out in the parameters above or have an entry in inRequest.
  for (const [name, text] of Object.entries(numbers))
    request[inRequest[name as keyof typeof numbers]] = Number(text);
  return request;
};

/**
 * The const assertion keeps the values as literal key names, so the loop above can use them to
 * index numeric fields of the request.
 */
const inRequest = {
  proteins: 'proteinGrams',
  fats: 'fatGrams',
  carbohydrates: 'carbohydratesGrams',
  totalKKal: 'calories',
} as const;

const tellNotAdded = snackOnFailure('Ошибка добавления продукта. Попробуйте ещё раз.');
const tellNotChanged = snackOnFailure('Ошибка изменения продукта. Попробуйте ещё раз.');

const tellOfModeration = ({shared}: Partial<Product>) =>
  shared &&
  alert('Готово', 'Модерация продуктов для всех пользователей занимает примерно 24 часа', [
    {text: 'Понятно'},
  ]);
