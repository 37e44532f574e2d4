import {FlatList, type FlatListProps} from 'react-native';
import type {ScalesProduct, Unit} from '@/entities/products';
import {fillWhenEmpty} from '@/shared/lib/fill-when-empty';
import {Box, ShieldOfRows} from '@/shared/ui/atoms';
import {ProductsListItem} from '../products-list-item/products-list-item';

export type ProductsListProps = Omit<FlatListProps<ScalesProduct>, 'renderItem'> & {
  /** Without it no weights show. */
  unit?: Unit;
  /** The same functions each time: every card has them. */
  onProductPress?: (product: ScalesProduct) => void;
  onRemove?: (product: ScalesProduct) => void;
};

export const ProductsList = ({unit, onProductPress, onRemove, ...list}: ProductsListProps) => (
  <>
    <FlatList
      style={{flex: 1}}
      contentContainerStyle={{...fillWhenEmpty(list.data), padding: 12}}
      ItemSeparatorComponent={Gap}
      // Each step goes over all rows that are kept.
      windowSize={5}
      maxToRenderPerBatch={5}
      keyExtractor={({uuid, id}) => uuid ?? id}
      renderItem={({item}) => (
        <ProductsListItem product={item} unit={unit} onPress={onProductPress} onDelete={onRemove} />
      )}
      {...list}
    />
    <ShieldOfRows />
  </>
);

// Space that belongs to no row would make the list lose its place.
const Gap = () => <Box height={8} />;
