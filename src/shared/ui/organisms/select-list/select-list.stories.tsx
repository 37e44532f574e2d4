/*
 * Shows the list of three items on the additional background, with a parent that keeps the active
 * one.
 */
import {useState} from 'react';
import {Box} from '../../atoms';
import {useTheme} from '../../theme';
import {SelectList, type SelectListProps} from './select-list';

export default {
  title: 'ui/organisms/SelectList',
  component: SelectList,
  args: {
    items: [
      {id: '1', name: 'Элемент 1'},
      {id: '2', name: 'Элемент 2'},
      {id: '3', name: 'Элемент 3'},
    ],
  },
};

export const SelectListStory = (args: SelectListProps) => {
  // Null means that no item is active yet; the list gets each new id back through `activeId`.
  const [activeId, setActiveId] = useState<string | null>(null);
  return (
    <Box py={16} backgroundColor={useTheme().palette.background.additional}>
      <SelectList {...args} activeId={activeId} onSetActiveId={setActiveId} />
    </Box>
  );
};
