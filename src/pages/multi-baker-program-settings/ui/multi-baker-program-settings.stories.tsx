/*
 * Shows the settings with every option available, 30 minutes chosen and both switches off. The
 * story keeps no state: a change is only logged, and the values stay until the args are edited.
 */
import {MultiBakerProgramSettings, type MultiBakerProgramSettingsProps} from './multi-baker-program-settings';

export default {
  title: 'ui/pages/MultiBakerProgramSettings',
  component: MultiBakerProgramSettings,
  args: {
    cookingTimeHours: 0,
    cookingTimeMinutes: 30,
    isAutoHeating: false,
    isPreHeat: false,
    isTimeSettingAvailable: true,
    isAutoHeatingAvailable: true,
    isPreHeatAvailable: true,
  },
  argTypes: {
    onChangeCookingTime: {action: 'onChangeCookingTime'},
    onChangeAutoHeating: {action: 'onChangeAutoHeating'},
    onChangePreHeat: {action: 'onChangePreHeat'},
    onSubmit: {action: 'onSubmit'},
  },
};

export const OvenProgramSettingsStory = (args: MultiBakerProgramSettingsProps) => (
  <MultiBakerProgramSettings {...args} />
);
