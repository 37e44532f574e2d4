/*
 * Covers its parent with a scrollable explanation of the water modes, built from a fixed table.
 * Opening and closing belong to the parent: the button at the bottom merely calls `onClose`.
 */
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Typography} from '@/shared/ui/atoms';
import {FloatingButton} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

/**
 * Each entry is a title and its text. The title doubles as the React key, so no two may be alike.
 * The line breaks that end the texts set the entries further apart than the gap of 4 alone.
 */
const modes = [
  ['Непрерывный режим', 'Поилка будет подавать воду непрерывно\n'],
  [
    'Прерывистый режим',
    'Поилка будет подавать воду 3 минуты и остановится через 3 минуты, повторите это как цикл\n',
  ],
  [
    'SMART режим',
    'Поилка будет работать в непрерывном режиме с 06:00 до 12:00 и с 18:00 до 00:00,а в прерывистом режиме - с 01:00 до 06:00 и с 12.00 до 18:00 \n',
  ],
];

/** Explains the modes. It lies over the fountain's page. */
export const PetWaterSuppliesPanel = ({onClose}: {onClose: () => void}) => (
  <Box style={StyleSheet.absoluteFill}>
    <PageTemplate isScrollable backgroundVariant="primary">
      <Box p={12} pb={96 + useSafeAreaInsets().bottom} style={{gap: 4}}>
        {modes.map(([title, text]) => (
          <Box key={title}>
            <Typography variant="title1">{title}</Typography>
            <Typography variant="text2">{text}</Typography>
          </Box>
        ))}
      </Box>
    </PageTemplate>
    <FloatingButton name="Хорошо" bottomIos={20} bottomAndroid={20} onPress={onClose} />
  </Box>
);
