/*
 * Shows the settings page in Storybook with its full set of buttons, as an empty switch map hides
 * none.
 */
import {getSettingsButtons} from './setting-buttons';
import {Settings, type SettingsProps} from './settings';

export default {
  title: 'pages/Settings',
  component: Settings,
  args: {buttonList: getSettingsButtons({})},
  argTypes: {onButtonPress: {action: 'onButtonPress'}, onLogout: {action: 'onLogout'}},
};

export const SettingsStory = (args: SettingsProps) => <Settings {...args} />;
