import {Keyboard} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ScalesProduct} from '@/entities/products';
import {Box} from '@/shared/ui/atoms';
import {SearchPageTemplate} from '@/shared/ui/templates';
import {EmptyResult, ProductsList, ProductsListSkeleton} from '@/widgets/kitchen-scales-product-list';

export type KitchenScalesSearchProductsProps = ResultsProps & {
  onBack: () => void;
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
  isError: boolean;
  isLoading: boolean;
  /** Too little has been typed. */
  isSearchPlaceholder: boolean;
  products: ScalesProduct[];
  onFetchNextPage: () => void;
  onProductPress: (product: ScalesProduct) => void;
  onRefresh: () => void;
};

const Results = ({
  isError,
  isLoading,
  isSearchPlaceholder,
  products,
  onFetchNextPage,
  onProductPress,
  onRefresh,
}: ResultsProps) => {
  const {bottom} = useSafeAreaInsets();
  if (isSearchPlaceholder || (isError && !isLoading)) {
    const variant = isSearchPlaceholder ? 'SEARCH_PLACEHOLDER' : 'NO_INTERNET_CONNECTION';
    return (
      <Box flexGrow={1} px={12} pb={bottom}>
        <EmptyResult variant={variant} onActionButton={onRefresh} />
      </Box>
    );
  }
  if (isLoading) return <ProductsListSkeleton />;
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
