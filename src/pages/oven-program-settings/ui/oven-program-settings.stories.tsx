/*
 * Shows the settings of a program that has not started, at 150 degrees for 30 minutes, with its
 * settings available and no products to choose from. As isChangeMode is false, the submit button
 * is there at once. With it set to true in the controls, the button goes away until one of the
 * compared settings is changed there as well.
 */
import {OvenProgramSettings, type OvenProgramSettingsProps} from './oven-program-settings';

export default {
  title: 'ui/pages/OvenProgramSettings',
  component: OvenProgramSettings,
  args: {
    productsList: [],
    temperature: 150,
    cookingTimeHours: 0,
    cookingTimeMinutes: 30,
    workingTime: 0,
    heatType: 'BOTH',
    isGrill: false,
    isConvection: false,
    isAutoHeating: false,
    isTemperatureSettingAvailable: true,
    isTimeSettingAvailable: true,
    isHeatTypeSettingAvailable: true,
    isGrillSettingAvailable: true,
    isConvectionAvailable: true,
    isChangeMode: false,
  },
  argTypes: {
    heatType: {control: 'select', options: ['BOTH', 'TOP', 'BOTTOM']},
    onSetProgram: {action: 'onSetProgram'},
    onChangeTemperature: {action: 'onChangeTemperature'},
    onChangeCookingTime: {action: 'onChangeCookingTime'},
    onChangeHeatType: {action: 'onChangeHeatType'},
    onChangeGrill: {action: 'onChangeGrill'},
    onChangeConvection: {action: 'onChangeConvection'},
    onChangeAutoHeating: {action: 'onChangeAutoHeating'},
    onSubmit: {action: 'onSubmit'},
  },
};

export const OvenProgramSettingsStory = (args: OvenProgramSettingsProps) => <OvenProgramSettings {...args} />;
