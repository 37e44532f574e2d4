/*
 * Takes what is typed and hands it on once typing pauses. The input keeps its own text and
 * `searchtext` only starts it off, so a later change of that prop doesn't alter the field. Typing
 * and cancelling both go through the debounced `report`.
 */
import {useRef} from 'react';
import {Keyboard, StyleSheet, TextInput, View} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import {useDebounce} from '@/shared/lib/rate-limit';
import {Icon, TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';

type SearchFieldProps = {
  /** Hears of what is searched for, without blanks around it. */
  onChangeText: (text: string) => void;
  /** What the field shows at first. */
  searchtext?: string;
};

export const SearchField = ({onChangeText, searchtext}: SearchFieldProps) => {
  const {name, palette, typography} = useTheme();
  const {fontFamily, fontSize} = typography.text1;
  // Trimmed only on its way out: the field keeps the blanks as typed, and " чай " is reported as
  // "чай".
  const report = useDebounce((text: string) => onChangeText(text.trim()), 20);
  const field = useRef<TextInput>(null);
  // No state holds the text, so the field is emptied through its ref. The empty search takes the
  // same debounce to replace a text still waiting there, which could otherwise arrive after the
  // cancel.
  const cancel = () => {
    field.current?.clear();
    report('');
    Keyboard.dismiss();
  };
  return (
    <View style={styles.row}>
      <View style={[styles.box, {backgroundColor: palette.background.primary}]}>
        <Icon name="IconSearch" color="disable" />
        <TextInput
          ref={field}
          defaultValue={searchtext}
          onChangeText={report}
          placeholder="Искать устройство"
          placeholderTextColor={palette.text.tertiary}
          keyboardAppearance={name}
          style={[styles.input, {fontFamily, fontSize, color: palette.text.primary}]}
        />
      </View>
      <TouchableOpacity hitSlop={getInsets(12)} onPress={cancel}>
        <Typography variant="button2">Отмена</Typography>
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  box: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, padding: 12, borderRadius: 12},
  input: {flex: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0},
});
