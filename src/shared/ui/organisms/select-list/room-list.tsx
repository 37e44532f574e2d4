import {FlatList, type FlatListProps, StyleSheet, View} from 'react-native';
import {ListSeparator, Typography} from '../../atoms';
import {TextItem, type TextItemProps} from '../../molecules';
import {useTheme} from '../../theme';

export type RoomListItem = {id: string; name: string};

export type RoomListProps = Omit<FlatListProps<RoomListItem>, 'data' | 'renderItem'> & {
  items: RoomListItem[];
  /** What a room's row has besides the name. */
  rowOf: (item: RoomListItem) => Pick<TextItemProps, 'onPress' | 'endAndronment' | 'withChevron'>;
};

/** Rooms under one another. The footer stays at the lower edge when they are few. */
export const RoomList = ({items, rowOf, ...list}: RoomListProps) => (
  <FlatList
    data={items}
    keyExtractor={({id}) => id}
    contentContainerStyle={styles.page}
    ItemSeparatorComponent={Gap}
    ListEmptyComponent={NoRooms}
    ListFooterComponentStyle={styles.footer}
    renderItem={({item}) => <TextItem isBlock variant="bold" title={item.name} {...rowOf(item)} />}
    {...list}
  />
);

const Gap = () => <ListSeparator mt="8px" />;

const NoRooms = () => {
  const {disable} = useTheme().palette.text;
  return (
    <View>
      {['У вас пока что', 'нет комнат'].map(line => (
        <Typography key={line} variant="h1" color={disable}>
          {line}
        </Typography>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flexGrow: 1, padding: 12},
  footer: {flexGrow: 1, justifyContent: 'flex-end'},
});
