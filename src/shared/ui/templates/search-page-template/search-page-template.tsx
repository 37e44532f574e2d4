/*
 * Draws a page whose header holds a back button and a search field, with the caller's children
 * below. The text lives in the page's own state: the field writes it, and an effect hands it on,
 * so a caller hears of the text but can't set it. Emptying the field goes the same way as typing.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {KeyboardAvoidingView} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {getInsets} from '@/shared/lib/insets';
import {Box, Icon} from '../../atoms';
import {IconButton, TextField} from '../../molecules';
import {useTheme} from '../../theme';
import {PageTemplate} from '../page-template';

export type SearchPageTemplateProps = {
  /** Gets the whole text at the start and after each change, untrimmed and without delay. */
  onSearchChange: (text: string) => void;
  onBack: () => void;
  children?: ReactNode;
};

export const SearchPageTemplate = ({onSearchChange, onBack, children}: SearchPageTemplateProps) => {
  const [text, setText] = useState('');
  const {top} = useSafeAreaInsets();
  // The function is a dependency too: one made anew on each draw is called again with the same
  // text, so a caller that wants to hear only of new text passes a stable one.
  useEffect(() => {
    onSearchChange(text);
  }, [text, onSearchChange]);
  const header = (
    <Box flexDirection="row" alignItems="center" px={12} py={16} style={{gap: 12}}>
      <IconButton aria-label="Назад" icon={<Icon name="IconArrowLeftOff" />} onPress={onBack} />
      <SearchInput value={text} onChange={setText} />
    </Box>
  );
  return (
    <KeyboardAvoidingView behavior="padding" style={{flex: 1}}>
      <PageTemplate backgroundVariant="additional" style={{paddingTop: top}} header={header}>
        {children}
      </PageTemplate>
    </KeyboardAvoidingView>
  );
};

const SearchInput = ({value, onChange}: {value: string; onChange: (text: string) => void}) => {
  const {primary} = useTheme().palette.layer;
  // The clear button lies over the field, so 48 on the right keeps long text from running under
  // it; an empty field has neither.
  const hasText = value !== '';
  return (
    <Box flex={1}>
      <TextField
        autoFocus
        placeholder="Введите название продукта"
        value={value}
        onChange={onChange}
        style={{backgroundColor: primary, borderRadius: 12, paddingRight: hasText ? 48 : 0}}
      />
      {hasText && (
        <Box position="absolute" right={12} top={16} bottom={16}>
          <IconButton
            aria-label="Очистить"
            icon={<Icon name="IconXOff" color="disable" />}
            hitSlop={getInsets(16)}
            onPress={() => onChange('')}
          />
        </Box>
      )}
    </Box>
  );
};
