/*
 * Draws a choice as a chip that acts as a checkbox. It keeps no state: Used sets both the colours
 * and the checked state told to screen readers, and a press only reports the ID. The chip changes
 * once the parent passes a new Used.
 */
import {StyleSheet} from 'react-native';
import {TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

/**
 * The ID is also the React key of the chip, so it must not repeat within a group.
 */
export type Choice = {ID: number; Name?: string; Used: boolean};

type Props = {item: Choice; onPress: (id: number) => void};

export const CategoryItem = ({item: {ID, Name, Used}, onPress}: Props) => {
  const {colors, background, text} = useTheme().palette;
  return (
    <TouchableOpacity
      role="checkbox"
      aria-checked={Used}
      onPress={() => onPress(ID)}
      style={[styles.chip, {backgroundColor: Used ? colors.red.main : background.additional}]}
    >
      <Typography variant="text2" numberOfLines={1} color={Used ? text.white : text.secondary}>
        {Name}
      </Typography>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  chip: {minHeight: 40, maxWidth: '100%', borderRadius: 20, paddingHorizontal: 16, justifyContent: 'center'},
});
