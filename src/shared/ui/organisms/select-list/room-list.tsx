/*
 * Lists rooms by name in bold rows, and says so in a large grey text when there are none. It
 * adapts a room to the row that `BlockList` draws; the caller adds the press and whatever stands
 * at the row's end.
 */
import {StyleSheet, View} from 'react-native';
import {Typography} from '../../atoms';
import type {TextItemProps} from '../../molecules';
import {useTheme} from '../../theme';
import {BlockList, type BlockListProps} from '../block-list';

export type RoomListItem = {id: string; name: string};

type RoomListProps = Omit<BlockListProps<RoomListItem>, 'data' | 'rowOf'> & {
  items: RoomListItem[];
  /** What a room's row has besides the name. */
  rowOf: (item: RoomListItem) => Pick<TextItemProps, 'onPress' | 'endAndronment' | 'withChevron'>;
};

/**
 * The rest of the props come last, so a `keyExtractor` from the caller wins over the one by `id`.
 */
export const RoomList = ({items, rowOf, ListEmptyComponent = NoRooms, ...list}: RoomListProps) => (
  <BlockList
    data={items}
    keyExtractor={({id}) => id}
    ListEmptyComponent={ListEmptyComponent}
    rowOf={item => ({variant: 'bold', title: item.name, ...rowOf(item)})}
    {...list}
  />
);

/**
 * Each line is a text of its own, which fixes where the sentence breaks.
 */
const NoRooms = () => {
  const {disable} = useTheme().palette.text;
  return (
    <View style={styles.empty}>
      {['У вас пока что', 'нет комнат'].map(line => (
        <Typography key={line} variant="h1" color={disable}>
          {line}
        </Typography>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({empty: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'}});
