/*
 * Draws a group of filter choices as a header with chips that unfold below it. Whether the group
 * is open is kept here, while the chosen state of each chip comes in with the group. A press on a
 * chip goes out as the id of the choice.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {CategoryItem, type Choice} from './category-item';

/**
 * The header needs only the name. The id is not read here; it lets the page tell groups apart.
 */
export type FilterGroup = {groupId?: number; groupName?: string; group: Choice[]};

type Props = FilterGroup & {onPressItem: (id: number) => void};

/** Choices of one kind. A press on the header opens and closes them. */
export const CategoryHeaderFilter = ({groupName, group, onPressItem}: Props) => {
  // Groups start closed. Closing one removes its chips but loses no choice, because Used lives in
  // the props.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TouchableOpacity aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        <Typography variant="title1" flex={1}>
          {groupName}
        </Typography>
        <Icon name={isOpen ? 'IconArrowDownOff' : 'IconArrowRightOff'} />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.chips}>
          {group.map(item => (
            <CategoryItem key={item.ID} item={item} onPress={onPressItem} />
          ))}
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 16},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingBottom: 12},
});
