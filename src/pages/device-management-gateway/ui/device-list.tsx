/*
 * Lists the devices under a heading, each with a checkbox, and keeps no selection of its own: a
 * tick changes when the caller passes new items.
 */
import {FlatList} from 'react-native';
import {Divider, Typography} from '@/shared/ui/atoms';
import {Checkbox, TextItem} from '@/shared/ui/molecules';

export type DeviceListItem = {id: string; title: string; description: string; isSelected: boolean};

type Props = {items: DeviceListItem[]; onSelect: (item: DeviceListItem) => void};

/**
 * The row and its checkbox both report the item as it was drawn, so isSelected is the state before
 * the press.
 */
export const DeviceList = ({items, onSelect}: Props) => (
  <FlatList
    data={items}
    keyExtractor={({id}) => id}
    contentContainerStyle={{padding: 12}}
    ItemSeparatorComponent={Divider}
    ListHeaderComponent={
      <Typography variant="title1" mb="8px">
        Доступные устройства
      </Typography>
    }
    renderItem={({item}) => (
      <TextItem
        variant="bold"
        title={item.title}
        subCaption={item.description}
        startAndronment={<Checkbox value={item.isSelected} onPress={() => onSelect(item)} />}
        onPress={() => onSelect(item)}
      />
    )}
  />
);
