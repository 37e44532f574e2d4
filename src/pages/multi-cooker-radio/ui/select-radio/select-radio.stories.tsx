/*
 * Shows the station list in its selecting mode, with one station that has no description.
 */
import {useState} from 'react';
import {SelectRadio, type SelectRadioProps} from './select-radio';

export default {
  title: 'ui/pages/SelectRadio',
  component: SelectRadio,
  args: {
    isSaveMode: false,
    disabled: false,
    items: [
      {id: 0, title: 'Новости', description: '87.5'},
      {id: 1, title: '101.2'},
      {id: 2, title: 'Джаз', description: '104.8'},
    ],
  },
  argTypes: {onSave: {action: 'onSave'}, onEdit: {action: 'onEdit'}},
};

export const SelectRadioStory = (args: SelectRadioProps) => {
  // Kept here so that pressing a station marks it; saving and renaming are just logged.
  const [activeId, setActiveId] = useState(0);
  return <SelectRadio {...args} activeId={activeId} onSelect={setActiveId} />;
};
