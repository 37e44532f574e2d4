/*
 * Draws a text field with an optional label above it and an optional note below.
 */
import {TextInput as Field, StyleSheet, type TextInputProps, View} from 'react-native';
import {theme} from './theme';
import {Typography} from './typography';

type Props = TextInputProps & {label?: string; description?: string};

/**
 * The remaining props come last, so a caller can override defaults such as the autocorrection.
 * `style` is taken out before, so it adds to the field's look instead of replacing it.
 */
export const TextInput = ({label, description, style, ...rest}: Props) => (
  <View style={styles.column}>
    {label && (
      <Typography variant="caption" style={styles.label}>
        {label}
      </Typography>
    )}
    <Field
      aria-label={label}
      placeholderTextColor={GREY}
      autoCapitalize="none"
      autoCorrect={false}
      style={[styles.field, style]}
      {...rest}
    />
    {description && (
      <Typography variant="caption" style={styles.description}>
        {description}
      </Typography>
    )}
  </View>
);

/**
 * Has to stand before the styles, which read it while the module loads.
 */
const GREY = '#767676';

const styles = StyleSheet.create({
  column: {flex: 1},
  label: {fontWeight: 'bold', color: GREY},
  field: {
    height: 34,
    width: '100%',
    padding: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: GREY,
    color: theme.colors.foreground.default,
  },
  description: {color: GREY},
});
