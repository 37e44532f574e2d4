/*
 * Searches products by typed text and uses the one that is pressed in one of two ways. The text
 * goes into typed at once and into wanted after a pause, and the query follows wanted. If the
 * route brought a weight, the product is added with it straight away and the screen goes back;
 * otherwise its id and the query string go on to the screen where a weight is typed.
 */
import {useMemo, useState} from 'react';
import {addProduct, joinPages, type ScalesProduct, useGetProducts} from '@/entities/products';
import {KitchenScalesSearchProducts} from '@/pages/kitchen-scales-search-products';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {ScalesWeight} from '@/shared/lib/antropometric-utils';
import {useHandler} from '@/shared/lib/handlers';
import {useDebounce} from '@/shared/lib/rate-limit';
import {deviceInfo} from '@/shared/platform/device';
import {useMove} from '@/shared/routes';
import type {KitchenScalesRoutes} from './routes';

type Props = KitchenScalesRoutes['searchProducts'] & {deviceId: string};

/**
 * How long the typing must pause before the query follows it.
 */
const TYPING_MS = 500;
const SHORTEST = 3;

/** Finds a product for the weight that lay on the scale when the search began, or for one that is typed by hand. */
export const SearchProducts = ({deviceId, weight, unit}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: 'kitchenScalesProductSearch'});
  const {to, back} = useMove<KitchenScalesRoutes>();
  const [typed, setTyped] = useState('');
  const [wanted, setWanted] = useState('');
  const searchSoon = useDebounce(setWanted, TYPING_MS);
  const found = useGetProducts({
    search: wanted.trim(),
    onError: apiErrorGuard(),
  });

  const addWeighed = (product: ScalesProduct, weight: ScalesWeight) => {
    // The product keeps the id it was found by, while the new uuid marks this one weighing of it.
    addProduct({deviceId, product: {...product, uuid: deviceInfo.uuid(), weight}});
    back();
  };
  return (
    <KitchenScalesSearchProducts
      {...useWait(found)}
      isSearchPlaceholder={[typed, wanted].some(text => text.trim().length < SHORTEST)}
      products={useMemo(() => joinPages(found.data), [found.data])}
      onBack={back}
      onSearchPress={useHandler(text => {
        // Kept beside wanted so that the placeholder reacts without the delay. When 'milk' is cut
        // to 'mi', typed has 2 characters, below SHORTEST, and the placeholder shows at once,
        // though wanted stays 'milk' for another 500 ms. In the other direction it stays until
        // wanted is long enough too.
        setTyped(text);
        searchSoon(text);
      })}
      onFetchNextPage={found.loadMore}
      onProductPress={useHandler(product =>
        weight
          ? addWeighed(product, weight)
          : to('addProduct', {productId: product.id, queryString: wanted, unit}),
      )}
    />
  );
};
