import type {ComponentProps} from 'react';
import {AppUpdate} from './app-update';

export default {
  title: 'ui/pages/AppUpdate',
  component: AppUpdate,
  argTypes: {onUpdatePress: {action: 'onUpdatePress'}},
};

export const AppUpdateStory = (args: ComponentProps<typeof AppUpdate>) => <AppUpdate {...args} />;
