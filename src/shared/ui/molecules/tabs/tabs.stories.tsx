/*
 * Shows each type of tab bar inside `Sample`, which holds the chosen value so that a press moves
 * the active tab.
 */
import {useState} from 'react';
import {Box} from '../../atoms';
import {Tabs, type TabsProps} from './tabs';

const rooms = [
  {label: 'Все', value: 'all'},
  {label: 'Ванная 1', value: 'bathroom1'},
  {label: 'Спальня 1', value: 'bedroom'},
];

export default {
  title: 'ui/molecules/Tabs',
  component: Tabs,
  args: {tabs: rooms, activeTabValue: 'all', type: 'primary', isScrollable: false, scrollablePadding: 0},
  argTypes: {
    type: {control: 'select', options: ['primary', 'secondary', 'tertiary']},
    onPress: {action: 'onPress'},
  },
};

/**
 * Starts from the first tab of the controls, or from none when their list is empty.
 */
export const TabsStory = (args: TabsProps<string>) => <Sample {...args} first={args.tabs[0]?.value} />;

export const TabsPrimaryStory = () => (
  <Sample
    first="WEIGHT"
    type="primary"
    tabs={[
      {label: 'Вес', value: 'WEIGHT'},
      {label: 'ИМТ', value: 'BMI'},
    ]}
  />
);

/**
 * The three rooms, two more and four for each of the numbers 2 and 3 make 13 tabs, so that the bar
 * has something to scroll. The number in a label keeps it unique, as the keys need.
 */
export const TabsSecondaryStory = () => (
  <Sample
    first="all"
    type="secondary"
    isScrollable
    tabs={[
      ...rooms,
      {label: 'Коридор 1', value: 'corridor'},
      {label: 'Кухня 1', value: 'kitchen'},
      ...[2, 3].flatMap(number => [
        {label: `Ванная ${number}`, value: 'bathroom'},
        {label: `Спальня ${number}`, value: 'bedroom'},
        {label: `Коридор ${number}`, value: 'corridor'},
        {label: `Кухня ${number}`, value: 'kitchen'},
      ]),
    ]}
  />
);

export const TabsTertiaryStory = () => (
  <Box px="12px">
    <Sample
      first="month"
      type="tertiary"
      tabs={[
        {label: 'Неделя', value: 'week'},
        {label: 'Месяц', value: 'month'},
        {label: 'Год', value: 'year'},
      ]}
    />
  </Box>
);

/**
 * `first` counts only at the first render; after that the state decides. It is passed after the
 * spread, so that it wins over an `activeTabValue` or `onPress` that comes with the args.
 */
const Sample = ({first, ...tabs}: Omit<TabsProps<string>, 'onPress'> & {first?: string}) => {
  const [value, setValue] = useState(first);
  return <Tabs {...tabs} activeTabValue={value} onPress={setValue} />;
};
