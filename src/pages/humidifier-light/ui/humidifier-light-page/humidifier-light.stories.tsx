/*
 * Presents the humidifier's light page in Storybook with the light on and automatic change off,
 * the one combination in which the colour picker is visible.
 */
import {HumidifierLight, type HumidifierLightProps} from './humidifier-light';

export default {
  title: 'HumidifierLight',
  component: HumidifierLight,
  args: {isLoading: false, isLightingOn: true, isAutoLightingOn: false, workMode: '3'},
  argTypes: {
    onChangeLighting: {action: 'onChangeLighting'},
    onSwitchLighting: {action: 'onSwitchLighting'},
    onSwitchAutoLighting: {action: 'onSwitchAutoLighting'},
  },
};

export const HumidifierLightStory = (args: HumidifierLightProps) => <HumidifierLight {...args} />;
