/*
 * Lists the options as radio rows in a box of limited height and marks the chosen one. The list
 * keeps no state: a press goes to `onChoose`, and the mark follows `chosen`.
 */
import {FlatList, StyleSheet, useWindowDimensions} from 'react-native';
import {isSameValue, type PickerItem} from '@/shared/lib/picker-lists';
import {Icon, TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';

type OptionListProps = {
  items: PickerItem[];
  chosen: PickerItem['value'];
  onChoose: (item: PickerItem) => void;
};

/** Opens at the chosen option. */
export const OptionList = ({items, chosen, onChoose}: OptionListProps) => {
  // The list takes at most 0.6 of the window: 480 of 800, which is ten rows.
  const {height} = useWindowDimensions();
  // With the chosen option at index 6 the list starts at row 3. An index up to 3, or −1 when
  // nothing matches, starts it at row 0.
  const place = items.findIndex(({value}) => isSameValue(value, chosen));
  return (
    <FlatList
      role="radiogroup"
      style={{maxHeight: height * 0.6}}
      data={items}
      keyExtractor={({label, value}) => `${label}-${value}`}
      initialScrollIndex={Math.max(0, place - rowsAbove)}
      getItemLayout={(_, index) => ({length: rowHeight, offset: rowHeight * index, index})}
      renderItem={({item}) => (
        <Option item={item} isChosen={isSameValue(item.value, chosen)} onPress={() => onChoose(item)} />
      )}
    />
  );
};

type OptionProps = {item: PickerItem; isChosen: boolean; onPress: () => void};

const Option = ({item, isChosen, onPress}: OptionProps) => {
  const {text} = useTheme().palette;
  // Zero is a real value and can be chosen; an empty string cannot.
  const isEmpty = !item.value && item.value !== 0;
  const isDisabled = isEmpty || item.disabled;
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.row}
    >
      <Typography variant="text1" flex={1} numberOfLines={1} color={isDisabled ? text.disable : text.primary}>
        {item.label}
      </Typography>
      {isChosen && <Icon name="IconCheckOff" color="accent" />}
    </TouchableOpacity>
  );
};

/**
 * Used for both the row's style and `getItemLayout`. The two must agree, or the list would open at
 * the wrong offset.
 */
const rowHeight = 48;
const rowsAbove = 3;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: rowHeight, paddingHorizontal: 12},
});
