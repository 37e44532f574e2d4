import {AppInformation, type AppInformationProps} from './app-information';

export default {
  title: 'ui/pages/AppInformation',
  component: AppInformation,
  args: {version: '1.0.10'},
};

export const AppInformationStory = (args: AppInformationProps) => <AppInformation {...args} />;
