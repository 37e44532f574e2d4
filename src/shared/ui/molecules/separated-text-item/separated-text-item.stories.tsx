/*
 * Shows three steps as a list joined by lines. `steps` holds what differs between the rows, and
 * the story adds the look they share.
 */
import {Box} from '../../atoms';
import {useTheme} from '../../theme';
import {SeparatedTextItem, type SeparatedTextItemProps} from './separated-text-item';

export default {
  title: 'ui/molecules/SeparatedTextItem',
  component: SeparatedTextItem,
  args: {title: 'Some title', subCaption: 'caption', withChevron: false, isBlock: true, variant: 'basic'},
  argTypes: {variant: {control: 'select', options: ['basic', 'bold', 'header', 'text1', 'subtext']}},
};

/**
 * The titles serve as keys in the list, so they have to differ.
 */
const steps: SeparatedTextItemProps[] = [
  {
    title: 'Настройка приложения',
    startIcon: {name: 'IconPowerOn'},
    subCaption:
      'Приложение-шлюз не требует отдельной настройки: вам нужно только добавить приборы в приложении Hestral и авторизоваться в шлюзе под своей учётной записью.',
  },
  {
    title: 'После авторизации',
    startIcon: {name: 'IconPersonOn'},
    subCaption:
      'После авторизации вы увидите список всех приборов, которыми приложение управляет через интернет, где бы вы ни находились.',
  },
  {
    title: 'Обратите внимание',
    startIcon: {name: 'IconInformationAttentionTriangle'},
    subCaption:
      'Телефон, на котором работает приложение-шлюз, должен постоянно находиться рядом с приборами, в зоне действия Bluetooth, иначе связи не будет.',
  },
];

/**
 * `startIcon` is taken out of the step so that size and colour can be added to its name. The
 * "bold" variant is needed for the lines: other variants ignore `isSeparatorVisible`. Of the three
 * rows, those at 0 and 1 draw a line and the one at 2, with nothing below it, doesn't.
 */
export const SeparatedTextItemListStory = () => (
  <Box p={16} backgroundColor={useTheme().palette.background.additional}>
    {steps.map(({startIcon, ...step}, at) => (
      <SeparatedTextItem
        key={step.title}
        {...step}
        variant="bold"
        startIcon={{...startIcon, size: 24, color: 'accent'}}
        iconBgColor="primary"
        isSeparatorVisible={at < steps.length - 1}
      />
    ))}
  </Box>
);
