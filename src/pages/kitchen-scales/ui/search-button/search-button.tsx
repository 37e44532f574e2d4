/*
 * Draws one row with two separate press targets: a wide one with a search icon and a grey hint,
 * and, past a divider, an icon button. Nothing can be typed here and no state is held; each press
 * just calls its own function.
 */
import {memo} from 'react';
import {getInsets} from '@/shared/lib/insets';
import {Box, Divider, Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {IconButton} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

export type SearchButtonProps = {
  /**
   * Used directly as a key of the theme's layer colours, so a new variant needs a colour of the
   * same name there.
   */
  variant?: 'primary' | 'secondary';
  onSearchPress: () => void;
  /** For the person's own products. */
  onChoicePress: () => void;
};

/** Looks like a search field, and leads to it. */
export const SearchButton = memo(({variant = 'primary', onSearchPress, onChoicePress}: SearchButtonProps) => {
  const {layer, text} = useTheme().palette;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={56}
      px={16}
      borderRadius={12}
      backgroundColor={layer[variant]}
      style={{gap: 16}}
    >
      <TouchableOpacity
        hitSlop={getInsets(16)}
        onPress={onSearchPress}
        style={{flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12}}
      >
        <Icon name="IconSearch" color="disable" />
        <Typography variant="text1" flexShrink={1} color={text.disable}>
          Выбор продуктов...
        </Typography>
      </TouchableOpacity>
      <Divider type="vertical" height={33} />
      <IconButton aria-label="Мои продукты" icon={<Icon name="IconShopping" />} onPress={onChoicePress} />
    </Box>
  );
});
// Given by hand, since memo wraps a function without a name.
SearchButton.displayName = 'SearchButton';
