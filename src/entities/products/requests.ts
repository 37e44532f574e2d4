import {type InfiniteData, useQueryClient} from '@tanstack/react-query';
import {type Answers, type CreateUserProductRequest, keepOnce, productsApi} from '@/shared/api';
import {type Answer, mutationHook, PAGE_SIZE, pagedQueryHook, queryHook} from '@/shared/api/query';

export const PRODUCTS_QUERY_KEYS = {
  all: () => ['products'],
  list: () => ['products', 'list'],
  listMy: () => ['products', 'listMy'],
};

/** Letter case and blanks around a text make no other search. */
const searchKey = (search = '') => [...PRODUCTS_QUERY_KEYS.list(), search.trim().toLowerCase()];

/** The products whose name holds a text, page by page. */
export const useGetProducts = pagedQueryHook(({search}: {search?: string}) => ({
  queryKey: searchKey(search),
  queryFn: offset => productsApi.getV1Products({offset, limit: PAGE_SIZE, search}),
  itemsOf: ({products}) => products,
}));

type Pages = InfiniteData<Answer<Answers['getV1Products']>>;

/** What a search has found so far. While the pages are read the list may change, and tell of one product twice. */
export const joinPages = (found?: Pages) => {
  const products = found?.pages.flatMap(({data}) => data.products) ?? [];
  return [...new Map(products.map(product => [product.id, product])).values()];
};

/** A product that a search has found; undefined when the phone has forgotten it. */
export const useGetProductFromCache = ({queryString, productId}: {queryString: string; productId: string}) =>
  joinPages(useQueryClient().getQueryData<Pages>(searchKey(queryString))).find(({id}) => id === productId);

export const useGetProductsMy = queryHook(() => ({
  queryKey: PRODUCTS_QUERY_KEYS.listMy(),
  queryFn: () => productsApi.getV1ProductsMy(),
}));

// Whoever changes the own products hears of the success once the open screens have read them again.
const waitsFor = () => [PRODUCTS_QUERY_KEYS.listMy(), PRODUCTS_QUERY_KEYS.list()];

export const usePostProductsMy = mutationHook({
  mutationFn: (product: CreateUserProductRequest) =>
    keepOnce(`product ${product.name}`, {
      send: () => productsApi.postV1ProductsMy({createUserProductRequest: product}),
      isKept: async () => {
        const {data} = await productsApi.getV1ProductsMy();
        const kept = data.userProducts.find(({name}) => name === product.name);
        if (kept) await put(kept.id, product); // the numbers may have been corrected since the first try
        return Boolean(kept);
      },
    }),
  waitsFor,
});

type ProductChange = {productId: string; product: Partial<CreateUserProductRequest>};

/** The cloud takes the whole product: the rest of it goes back as it is there now, not as the phone once read it. */
export const usePutProductsMy = mutationHook({
  mutationFn: async ({productId, product}: ProductChange) => {
    const {data} = await productsApi.getV1ProductsMy();
    const {id, ...known} = data.userProducts.find(({id}) => id === productId) ?? {id: productId};
    return put(id, {...known, ...product} as CreateUserProductRequest);
  },
  waitsFor,
});

const put = (internalProductId: string, createUserProductRequest: CreateUserProductRequest) =>
  productsApi.putV1ProductsMy({internalProductId, createUserProductRequest});

export const useDeleteProductsMy = mutationHook({
  severalAtOnce: 'different',
  mutationFn: (productId: string) => productsApi.deleteV1ProductsMy({internalProductId: productId}),
  waitsFor,
});
