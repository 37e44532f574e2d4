/*
 * Shows one snack as the controls set it, then a list of all types with "Обновить" and another
 * with the close icon.
 */
import {ListSeparator} from '../../atoms';
import {SeparatedElements} from '../../templates';
import {Snack, type SnackProps} from './snack';

const types = ['error', 'warning', 'info', 'success'] as const;

export default {
  title: 'ui/molecules/Snack',
  component: Snack,
  args: {
    message: 'Снек с опасной ошибкой в несколько замечательных строк',
    type: 'info',
    onClose: () => {},
    // Does nothing, but has to be there for "Обновить" to show.
    onAction: () => {},
  },
  argTypes: {type: {control: 'select', options: types}},
};

export const SnackDefault = (args: SnackProps) => <Snack {...args} />;

export const SnackWithUpdate = (args: SnackProps) => (
  <OfEachType {...args} withUpdate message="Не загрузились, ничего такого" />
);

export const SnackFull = (args: SnackProps) => <OfEachType {...args} withClose />;

/**
 * `type` comes after `args`, whose "info" would otherwise make the snacks all alike.
 */
const OfEachType = (args: SnackProps) => (
  <SeparatedElements renderSeparator={() => <ListSeparator mb="8px" />}>
    {types.map(type => (
      <Snack key={type} {...args} type={type} />
    ))}
  </SeparatedElements>
);
