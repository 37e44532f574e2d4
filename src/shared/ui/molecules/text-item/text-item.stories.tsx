/*
 * Shows TextItem by itself, with a start icon, and as a list that mixes variants on a coloured
 * ground. The list sets its props by hand and takes no args, so the controls act on the first two
 * stories only.
 */
import {useState} from 'react';
import {Box, Switch} from '../../atoms';
import {useTheme} from '../../theme';
import {TextItem, type TextItemProps} from './text-item';

export default {
  title: 'ui/molecules/TextItem',
  component: TextItem,
  args: {title: 'Some title', subCaption: 'caption', withChevron: false, isBlock: true, variant: 'basic'},
  argTypes: {variant: {control: 'select', options: ['basic', 'bold', 'header', 'text1', 'subtext']}},
};

export const TextItemStory = (args: TextItemProps) => <TextItem {...args} />;

export const TextItemIconStory = (args: TextItemProps) => (
  <TextItem {...args} startIcon={{name: 'IconBookmarkOff'}} />
);

/**
 * Puts bold, basic, header and subtext rows under each other, where differences in height and
 * alignment show.
 */
export const TextItemListStory = () => {
  // The switch shows only the value it is given, so the story has to keep it.
  const [isLit, setIsLit] = useState(false);
  // An empty `onPress` is enough to make a row pressable.
  const device = {isBlock: true, withChevron: true, onPress: () => {}, sx: {mb: 2}};
  return (
    <Box p={16} backgroundColor={useTheme().palette.layer.additional}>
      <TextItem
        {...device}
        title="Мультиварка"
        subCaption="CORVANE ZelCooker P530V"
        startIcon={{name: 'IconDeviceCooker'}}
      />
      <TextItem
        {...device}
        variant="bold"
        title="Умные весы"
        subCaption="CORVANE ZelBalance W910V"
        startIcon={{name: 'IconDeviceScales'}}
      />
      <TextItem
        variant="header"
        title="Настройки"
        startIcon={{name: 'IconSettingsFilled', color: 'accent'}}
        sx={{mb: 2}}
      />
      <TextItem
        variant="subtext"
        title="Подсветка"
        isBlock
        endAndronment={<Switch value={isLit} onValueChange={setIsLit} />}
      />
    </Box>
  );
};
