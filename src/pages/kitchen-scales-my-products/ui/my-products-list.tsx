/*
 * Shows the person's products in the shared list with pull to refresh, and passes presses and
 * removals on to the caller. It keeps no state of its own: what an empty list shows and whether
 * the spinner turns follow from the flags.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ScalesProduct} from '@/entities/products';
import {Box, RefreshControl} from '@/shared/ui/atoms';
import {EmptyResult, ProductsList} from '@/widgets/kitchen-scales-product-list';

type MyProductsListProps = {
  products: ScalesProduct[];
  /**
   * Keeps the empty result away until the products have come.
   */
  isLoading: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  onProductAdd: () => void;
  // The same functions each time: every card has them.
  onProductPress: (product: ScalesProduct) => void;
  onProductRemove: (product: ScalesProduct) => void;
};

export const MyProductsList = ({
  products,
  isLoading,
  isRefreshing,
  onRefresh,
  onProductAdd,
  onProductPress,
  onProductRemove,
}: MyProductsListProps) => {
  // Becomes the height of the footer, so the last card can scroll clear of the screen's edge.
  const {bottom} = useSafeAreaInsets();
  return (
    <ProductsList
      data={products}
      ListEmptyComponent={
        isLoading ? null : <EmptyResult variant="EMPTY_FAVORITES" onActionButton={onProductAdd} />
      }
      ListFooterComponent={<Box height={bottom} />}
      refreshControl={<RefreshControl refreshing={isRefreshing || isLoading} onRefresh={onRefresh} />}
      onProductPress={onProductPress}
      onRemove={onProductRemove}
    />
  );
};
