/*
 * Shows the bottom sheet in the story browser, inside a page whose full-height column gives the
 * sheet's growing box room to fill.
 */
import {Typography} from '../../atoms';
import {PageTemplate} from '../page-template';
import {BottomSheetTemplate, type BottomSheetTemplateProps} from './bottom-sheet-template';

export default {
  title: 'ui/templates/BottomSheetTemplate',
  component: BottomSheetTemplate,
  args: {children: <Typography variant="text2">children</Typography>},
};

export const BottomSheetTemplateStory = (args: BottomSheetTemplateProps) => (
  <PageTemplate>
    <BottomSheetTemplate {...args} />
  </PageTemplate>
);
