/*
 * A scrollable page of fixed questions and answers for people whose appliance isn't in the list,
 * ending in a button that calls `goToShop`.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

/**
 * Pairs of a question and its answer. `as const` keeps them as pairs for the destructuring below,
 * and the question is also the key, so no two may be alike.
 */
const answers = [
  [
    'Моего устройства нет в списке. Что делать?',
    'Мы работаем над тем, чтобы в приложение можно было добавить как можно больше разных устройств, но пока что мы поддерживаем только устройства из списка.',
  ],
  [
    'Как я могу пользоваться своим старым устройством?',
    'В приложение придет оповещение, как только мы добавим поддержку ваших устройств.',
  ],
  [
    'Я хочу новое устройство, работающее с приложением',
    'Чтобы пользоваться приложением, вы можете купить новые устройства по ссылке ниже',
  ],
] as const;

/**
 * The box grows to fill the page, and the button's automatic top margin takes up the free height,
 * so the button lies at the bottom even when the answers are short.
 */
export const ConnectDeviceNotListed = ({goToShop}: {goToShop: () => void}) => (
  <PageTemplate isScrollable backgroundVariant="additional">
    <Box flexGrow={1} px={12} pt={12} pb={16 + useSafeAreaInsets().bottom} style={{gap: 24}}>
      {answers.map(([question, answer]) => (
        <Box key={question}>
          <Typography variant="title1" mb="4px">
            {question}
          </Typography>
          <Typography variant="text2">{answer}</Typography>
        </Box>
      ))}
      <Button size="large" mt="auto" onPress={goToShop}>
        В магазин Corvane
      </Button>
    </Box>
  </PageTemplate>
);
