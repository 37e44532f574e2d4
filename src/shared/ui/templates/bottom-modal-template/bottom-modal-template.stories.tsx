/*
 * Shows BottomModalTemplate in Storybook with a scrollable list, opened by a button that gets
 * `show` from the render prop.
 */
import {BaseCard, Typography} from '../../atoms';
import {Button} from '../../molecules';
import {useTheme} from '../../theme';
import {BottomModalTemplate, type BottomModalTemplateProps} from './bottom-modal-template';

export default {title: 'ui/templates/BottomModalTemplate', component: BottomModalTemplate};

/**
 * The numbers 1 to 30, which serve both as keys and as labels of the cards.
 */
const numbers = Array.from({length: 30}, (_, index) => index + 1);

/**
 * The props written out come after `args`, so they win over controls of the same name.
 */
export const BottomModalTemplateDefault = (args: BottomModalTemplateProps) => {
  const {primary} = useTheme().palette.background;
  return (
    <BottomModalTemplate
      {...args}
      title="List Item"
      scrollable
      render={show => <Button onPress={show}>Open modal</Button>}
    >
      {numbers.map(number => (
        <BaseCard key={number} p={16} mb="8px" style={{backgroundColor: primary}}>
          <Typography variant="text1">{number} -item</Typography>
        </BaseCard>
      ))}
    </BottomModalTemplate>
  );
};
