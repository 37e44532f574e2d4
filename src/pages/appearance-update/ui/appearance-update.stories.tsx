import {AppearanceUpdate, type AppearanceUpdateProps} from './appearance-update';

export default {
  title: 'ui/pages/AppearanceUpdate',
  component: AppearanceUpdate,
  args: {currentAppearance: 'light'},
  argTypes: {onAppearanceUpdate: {action: 'onAppearanceUpdate'}},
};

export const AppearanceUpdateStory = (args: AppearanceUpdateProps) => <AppearanceUpdate {...args} />;
