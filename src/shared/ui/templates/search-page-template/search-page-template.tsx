import {type ReactNode, useEffect, useState} from 'react';
import {KeyboardAvoidingView, TextInput, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {device} from '@/shared/platform/device';
import {Box, Icon, TouchableOpacity} from '../../atoms';
import {useTheme} from '../../theme';
import {PageTemplate} from '../page-template';

export type SearchPageTemplateProps = {
  /** Gets the whole text at the start and after each change; it neither waits nor trims. */
  onSearchChange: (text: string) => void;
  onBack: () => void;
  children?: ReactNode;
};

export const SearchPageTemplate = ({onSearchChange, onBack, children}: SearchPageTemplateProps) => {
  const [text, setText] = useState('');
  const {top} = useSafeAreaInsets();
  useEffect(() => onSearchChange(text), [text, onSearchChange]);
  return (
    <KeyboardAvoidingView behavior="padding" enabled={device.os === 'ios'} style={{flex: 1}}>
      <PageTemplate
        backgroundVariant="additional"
        style={{paddingTop: top}}
        header={
          <Box flexDirection="row" alignItems="center" px={12} py={16} style={{gap: 12}}>
            <TouchableOpacity accessibilityLabel="Назад" hitSlop={8} onPress={onBack}>
              <Icon name="IconArrowLeftOff" />
            </TouchableOpacity>
            <SearchInput text={text} onChange={setText} />
          </Box>
        }
      >
        {children}
      </PageTemplate>
    </KeyboardAvoidingView>
  );
};

const SearchInput = ({text, onChange}: {text: string; onChange: (text: string) => void}) => {
  const {palette, typography} = useTheme();
  return (
    <View style={{flex: 1}}>
      <TextInput
        autoFocus
        value={text}
        onChangeText={onChange}
        placeholder="Введите название продукта"
        placeholderTextColor={palette.text.disable}
        style={[
          typography.text1,
          {height: 56, paddingHorizontal: 12, borderRadius: 12},
          {color: palette.text.primary, backgroundColor: palette.layer.primary},
        ]}
      />
      {text !== '' && (
        <Box position="absolute" right={12} top={16} bottom={16}>
          <TouchableOpacity accessibilityLabel="Очистить" hitSlop={16} onPress={() => onChange('')}>
            <Icon name="IconXOff" color="disable" />
          </TouchableOpacity>
        </Box>
      )}
    </View>
  );
};
