/*
 * Joins a search field to what came of the search. The template reports the text to the caller,
 * who searches and sends the outcome back as props; Results then shows a hint, a failure, a
 * skeleton or the list.
 */
import {Keyboard} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ScalesProduct} from '@/entities/products';
import {Box} from '@/shared/ui/atoms';
import {SearchPageTemplate} from '@/shared/ui/templates';
import {EmptyResult, ProductsList, ProductsListSkeleton} from '@/widgets/kitchen-scales-product-list';

export type KitchenScalesSearchProductsProps = ResultsProps & {
  onBack: () => void;
  /**
   * Tied to the template's onSearchChange, not to the press of a button.
   */
  onSearchPress: (text: string) => void;
};

export const KitchenScalesSearchProducts = ({
  onBack,
  onSearchPress,
  ...results
}: KitchenScalesSearchProductsProps) => (
  <SearchPageTemplate onBack={onBack} onSearchChange={onSearchPress}>
    <Results {...results} />
  </SearchPageTemplate>
);

type ResultsProps = {
  isLoading: boolean;
  /** Given when the search could not be made. */
  onRetry?: () => void;
  /** Too little has been typed. */
  isSearchPlaceholder: boolean;
  products: ScalesProduct[];
  onFetchNextPage: () => void;
  onProductPress: (product: ScalesProduct) => void;
};

const Results = ({
  isLoading,
  onRetry,
  isSearchPlaceholder,
  products,
  onFetchNextPage,
  onProductPress,
}: ResultsProps) => {
  const {bottom} = useSafeAreaInsets();
  // The hint goes before the failure, and both go before loading and the list, so products still
  // held from an earlier search are not shown with them.
  if (isSearchPlaceholder || onRetry) {
    const variant = isSearchPlaceholder ? 'SEARCH_PLACEHOLDER' : 'NO_INTERNET_CONNECTION';
    return (
      <Box flexGrow={1} px={12} pb={bottom}>
        <EmptyResult variant={variant} onActionButton={onRetry} />
      </Box>
    );
  }
  // Replaces the whole list, so isLoading must stay false while a further page is fetched.
  if (isLoading) return <ProductsListSkeleton />;
  // Dragging puts the keyboard away, while "handled" lets the first tap on a card work with the
  // keyboard still open.
  return (
    <ProductsList
      data={products}
      ListEmptyComponent={<EmptyResult variant="NOT_FOUND" />}
      ListFooterComponent={<Box height={bottom} />}
      onEndReached={onFetchNextPage}
      onProductPress={onProductPress}
      onScrollBeginDrag={Keyboard.dismiss}
      onScrollEndDrag={Keyboard.dismiss}
      keyboardShouldPersistTaps="handled"
    />
  );
};
