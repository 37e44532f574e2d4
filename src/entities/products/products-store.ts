/*
 * Keeps the list of weighed products for each device id. The four events all pass through
 * `change`, which builds a new store with a new entry for one device and leaves the other entries
 * as the same objects. The hooks read through `productsOf`, so a device without an entry looks
 * like one with an empty list.
 */
import {createEvent} from 'effector';
import {useStoreMap} from 'effector-react';
import {type Product, product} from '@/shared/api';
import {followIds} from '@/shared/lib/appliance-ids';
import {list, number, orElse, record, recordOf, type Shape, type Shaped, text} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

const weighing = record({uuid: text, weight: record({g: number, oz: number})});

type Weighing = Shaped<typeof weighing>;

/** A product of the cloud. One that was weighed also has the weight, and a `uuid`: it may have been weighed twice. */
export type ScalesProduct = Product & Partial<Weighing>;

/**
 * A value that is no product is turned down as a whole. One without a proper weighing stays, as
 * spreading undefined adds no fields.
 */
const scalesProduct: Shape<ScalesProduct> = value => {
  const known = product(value);
  return known && {...known, ...weighing(value)};
};

const productsOfDevice = record({products: orElse(list(scalesProduct), [])});
type OfDevice = {deviceId: string};

export const addProduct = createEvent<OfDevice & {product: Product & Weighing}>();
/**
 * The `uuid` finds the product, and fields left out keep their values. A `weight` replaces the old
 * one whole, so grams and ounces have to come together.
 */
export const updateProduct = createEvent<OfDevice & {product: Partial<ScalesProduct> & {uuid: string}}>();
export const deleteProduct = createEvent<OfDevice & {productUuid: string}>();
export const resetProductsForDevice = createEvent<OfDevice>();

type Store = Record<string, Shaped<typeof productsOfDevice>>;

/**
 * This one empty list serves every device without products, so it must not be changed in place.
 * Being the same array each time, it also gives readers no false sign of a change.
 */
const initialState: Store[string] = {products: []};

/**
 * `Object.hasOwn` keeps an id such as `constructor` from finding what plain objects inherit.
 */
const productsOf = (store: Store, deviceId: string) =>
  ((Object.hasOwn(store, deviceId) && store[deviceId]) || initialState).products;

const change = (
  store: Store,
  {deviceId}: OfDevice,
  next: (products: ScalesProduct[]) => ScalesProduct[],
): Store => ({...store, [deviceId]: {products: next(productsOf(store, deviceId))}});

/** What was weighed on each kitchen scale, newest first. The phone alone knows it, whoever has signed in. */
export const $productsStore = createAppStore<Store>(
  {},
  {persist: 'scalesProductsStore', shape: recordOf(productsOfDevice), shared: true},
)
  .on(addProduct, (store, event) => change(store, event, products => [event.product, ...products]))
  .on(updateProduct, (store, event) =>
    change(store, event, products =>
      products.map(product =>
        product.uuid === event.product.uuid ? {...product, ...event.product} : product,
      ),
    ),
  )
  .on(deleteProduct, (store, event) =>
    change(store, event, products => products.filter(({uuid}) => uuid !== event.productUuid)),
  )
  .on(resetProductsForDevice, (store, event) => change(store, event, () => initialState.products));

followIds($productsStore);

export const useProducts = (deviceId: string) =>
  useStoreMap({
    store: $productsStore,
    keys: [deviceId],
    // The id has to come in through `keys`: that is how the hook notices that another device is
    // asked for.
    fn: (store, [deviceId]) => productsOf(store, deviceId),
  });

/** Null once it has been deleted. */
export const useProduct = (deviceId: string, productUuid: string) =>
  useProducts(deviceId).find(({uuid}) => uuid === productUuid) ?? null;
