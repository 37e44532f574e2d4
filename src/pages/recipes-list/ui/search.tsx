/*
 * Draws the search box that heads the recipes list, with a button for the filters. The field keeps
 * its own text: searchtext only fills it at first, and typed text goes out through a debounce
 * without coming back. A later change of searchtext therefore does not alter what the field shows.
 */
import {StyleSheet, TextInput, View} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import {useDebounce} from '@/shared/lib/rate-limit';
import {Icon, TouchableOpacity} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

type Props = {
  onPressFilters: () => void;
  /** Hears of a text that has stood for a moment, without blanks around it. */
  onChangeText: (text: string) => void;
  /** What the field shows at first. */
  searchtext: string;
};

const TYPING_MS = 100;

/** With the space below it. */
export const SEARCH_HEIGHT = 64;

export const Search = ({onPressFilters, onChangeText, searchtext}: Props) => {
  const {name, palette, typography} = useTheme();
  const {fontFamily, fontSize} = typography.text1;
  // The trim applies only to the text that is reported, so blanks stay in the field as typed: "
  // суп " goes out as "суп".
  const report = useDebounce((text: string) => onChangeText(text.trim()), TYPING_MS, 'flush');
  return (
    <View style={[styles.box, {backgroundColor: palette.background.primary}]}>
      <TextInput
        defaultValue={searchtext}
        onChangeText={report}
        placeholder="Искать рецепт"
        placeholderTextColor={palette.text.tertiary}
        keyboardAppearance={name}
        style={[styles.input, {fontFamily, fontSize, color: palette.text.primary}]}
      />
      <TouchableOpacity aria-label="Фильтры" hitSlop={getInsets(12)} onPress={onPressFilters}>
        <Icon name="IconFilter" />
      </TouchableOpacity>
    </View>
  );
};

/**
 * The box is 56 high with 8 below it, together the SEARCH_HEIGHT that the list adds to the offset
 * of its rows. A margin changed here alone would shift all those offsets. minWidth 0 lets the
 * field shrink instead of pushing the filter button out.
 */
const styles = StyleSheet.create({
  box: {
    height: SEARCH_HEIGHT - 8,
    marginBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  input: {flex: 1, minWidth: 0, height: '100%', padding: 0, outlineStyle: 'solid', outlineWidth: 0},
});
