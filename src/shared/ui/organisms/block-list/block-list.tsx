import {FlatList, type FlatListProps, StyleSheet} from 'react-native';
import {ListSeparator} from '../../atoms';
import {TextItem, type TextItemProps} from '../../molecules';

export type BlockListProps<Item> = Omit<FlatListProps<Item>, 'renderItem'> & {
  rowOf: (item: Item) => TextItemProps;
};

/** Rows under one another, each a card. The footer stays at the lower edge when they are few. */
export const BlockList = <Item,>({rowOf, ...list}: BlockListProps<Item>) => (
  <FlatList
    contentContainerStyle={styles.page}
    ItemSeparatorComponent={Gap}
    ListFooterComponentStyle={styles.footer}
    renderItem={({item}) => <TextItem isBlock {...rowOf(item)} />}
    {...list}
  />
);

const Gap = () => <ListSeparator mt="8px" />;

const styles = StyleSheet.create({
  page: {flexGrow: 1, padding: 12},
  footer: {marginTop: 'auto'},
});
