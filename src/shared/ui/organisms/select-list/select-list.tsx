import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {ListSeparator, Typography} from '../../atoms';
import {Checkbox, TextItem} from '../../molecules';
import {useTheme} from '../../theme';

export type SelectListItem = {id: string; name: string};

export type SelectListProps = {
  items: SelectListItem[];
  activeId: string | null;
  /** Hears of another item than the active one. */
  onSetActiveId: (id: string) => void;
  ListFooterComponent?: ReactElement;
};

/** Rooms, of which at most one is active. */
export const SelectList = ({items, activeId, onSetActiveId, ListFooterComponent}: SelectListProps) => (
  <FlatList
    data={items}
    extraData={activeId}
    keyExtractor={({id}) => id}
    contentContainerStyle={styles.page}
    ItemSeparatorComponent={Gap}
    ListEmptyComponent={NoRooms}
    ListFooterComponentStyle={styles.footer}
    ListFooterComponent={ListFooterComponent}
    renderItem={({item: {id, name}}) => {
      const select = () => {
        if (id !== activeId) onSetActiveId(id);
      };
      return (
        <TextItem
          isBlock
          variant="bold"
          title={name}
          onPress={select}
          endAndronment={<Checkbox value={id === activeId} onPress={select} />}
        />
      );
    }}
  />
);

const Gap = () => <ListSeparator mt={2} />;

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
  page: {flexGrow: 1},
  footer: {flexGrow: 1, justifyContent: 'flex-end'},
});
