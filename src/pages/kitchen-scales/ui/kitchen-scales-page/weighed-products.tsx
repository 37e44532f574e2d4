/*
 * Draws the products weighed on a scale as a list with two copies of one header. The regular copy
 * is the list's first element and scrolls away with it, while the scroll copy sits in
 * AnimatedHeader, outside the list. The list writes its vertical offset into a shared value, which
 * AnimatedHeader receives as pos, so the list drives the header without any React state between
 * them.
 */
import {memo} from 'react';
import {useWindowDimensions} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import type {ScalesProduct, Unit} from '@/entities/products';
import {EmptyResult, ProductsList} from '@/widgets/kitchen-scales-product-list';
import {AnimatedHeader} from '../animated-header/animated-header';
import type {ScalesPageStatus} from '../bottom-bar/bottom-bar';
import {HeaderConnector} from '../header/header-connector';

export type WeighedProductsProps = {
  deviceId: string;
  /** What was weighed on this scale, newest first. */
  products: ScalesProduct[];
  /**
   * Shows only when the list is empty: UNAVAILABLE chooses the NO_DEVICE_CONNECTION text, and
   * every other status NO_SCALES.
   */
  scalesStatus: ScalesPageStatus;
  unit: Unit;
  onSearchProductsPress: () => void;
  onNavigateMyProductsList: () => void;
  onDeleteAllProducts: () => void;
  onEditProduct: (product: ScalesProduct) => void;
  onDeleteProduct: (product: ScalesProduct) => void;
};

/** Not drawn anew for each weight that the scale tells, several a second, as long as the functions stay the same. */
export const WeighedProducts = memo(
  ({deviceId, products, scalesStatus, unit, onEditProduct, onDeleteProduct, ...on}: WeighedProductsProps) => {
    // A shared value and not state, because writing to it does not render the component: scrolling
    // would otherwise draw the whole list again.
    const scrolled = useSharedValue(0);
    const {width} = useWindowDimensions();
    // One object feeds both copies, so they can't disagree about the unit or about whether there
    // is something to delete.
    const header = {
      deviceId,
      unit,
      isProductsExist: products.length > 0,
      onNavigateMyProducts: on.onNavigateMyProductsList,
      onSearchProductsPress: on.onSearchProductsPress,
      onDeleteProducts: on.onDeleteAllProducts,
    };
    return (
      <>
        <AnimatedHeader pos={scrolled} width={width}>
          <HeaderConnector {...header} variant="scroll" />
        </AnimatedHeader>
        <ProductsList
          data={products}
          unit={unit}
          ListHeaderComponent={<HeaderConnector {...header} variant="regular" />}
          ListEmptyComponent={
            <EmptyResult variant={scalesStatus === 'UNAVAILABLE' ? 'NO_DEVICE_CONNECTION' : 'NO_SCALES'} />
          }
          onProductPress={onEditProduct}
          onRemove={onDeleteProduct}
          scrollEventThrottle={128}
          onScroll={({nativeEvent}) => {
            scrolled.value = nativeEvent.contentOffset.y;
          }}
        />
      </>
    );
  },
);
// The arrow function inside memo has no name of its own, so developer tools take this one.
WeighedProducts.displayName = 'WeighedProducts';
