/*
 * Shows the page without a refresh control and logs a press of its button.
 */
import {MainNoDevice, type MainNoDeviceProps} from './main-no-device';

export default {
  title: 'ui/pages/MainNoDevice',
  component: MainNoDevice,
  argTypes: {onDeviceConnectionPress: {action: 'onDeviceConnectionPress'}},
};

export const MainNoDeviceStory = (args: MainNoDeviceProps) => <MainNoDevice {...args} />;
