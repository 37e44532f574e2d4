/*
 * Shows the card in the story browser twice, once around a single button and once around rows with
 * dividers between them.
 */
import {Box, Divider} from '../../atoms';
import {Button, TextItem} from '../../molecules';
import {SeparatedElements} from '../separated-elements';
import {CardWithActions, type CardWithActionsProps} from './card-with-actions';

/**
 * The handler does nothing, but its presence is what makes the header ask for a chevron.
 */
export default {
  title: 'ui/template/CardWithActions',
  component: CardWithActions,
  args: {title: 'ПРОГРАММА', onTitlePress: () => {}},
};

export const CardWithActionsStory = (args: CardWithActionsProps) => (
  <CardWithActions {...args}>
    <Box p={12}>
      <Button>Кнопка</Button>
    </Box>
  </CardWithActions>
);

/**
 * The rows set their own side padding to 0, since the list around them is already given 12.
 */
export const CardWithActionsMultipleActionsStory = (args: CardWithActionsProps) => (
  <CardWithActions {...args}>
    <SeparatedElements separatorComponent={Divider} px={12} py="4px">
      <TextItem
        variant="bold"
        sx={{px: 0}}
        withChevron
        title="Звуковые сигналы"
        subCaption="О завершении программы"
        startIcon={{name: 'IconBellOffFilled', color: 'accent'}}
      />
      <TextItem
        variant="bold"
        sx={{px: 0}}
        withChevron
        title="Блокировка устройства"
        startIcon={{name: 'IconLockOnLock', color: 'accent'}}
      />
    </SeparatedElements>
  </CardWithActions>
);
