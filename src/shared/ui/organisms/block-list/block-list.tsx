import {FlatList, type FlatListProps, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {fillWhenEmpty} from '@/shared/lib/fill-when-empty';
import {ListSeparator} from '../../atoms';
import {TextItem, type TextItemProps} from '../../molecules';

export type BlockListProps<Item> = Omit<FlatListProps<Item>, 'renderItem'> & {
  rowOf: (item: Item) => TextItemProps;
};

/**
 * Rows under one another, each a card. They end above the phone's own buttons, and the footer stays there when they are few.
 */
export const BlockList = <Item,>({rowOf, ...list}: BlockListProps<Item>) => (
  <FlatList
    contentContainerStyle={[
      styles.page,
      list.ListFooterComponent ? styles.full : fillWhenEmpty(list.data),
      {paddingBottom: PADDING + useSafeAreaInsets().bottom},
    ]}
    ItemSeparatorComponent={Gap}
    ListFooterComponentStyle={styles.footer}
    renderItem={({item}) => <TextItem isBlock {...rowOf(item)} />}
    {...list}
  />
);

const Gap = () => <ListSeparator mt="8px" />;

const PADDING = 12;

const styles = StyleSheet.create({
  page: {padding: PADDING},
  full: {flexGrow: 1},
  footer: {marginTop: 'auto'},
});
