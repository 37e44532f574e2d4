/*
 * Shows the settings page for a program that is not yet running, so the products can be pressed
 * and the submit button is there from the start. The default time of 40 minutes equals that of
 * product '1', the default product. Both the temperature field and the auto heating switch are
 * shown, and submitted settings are logged.
 */
import {getTemperatureItem, getTemperatureList, getTimeItem, getTimeList} from '@/shared/lib/picker-lists';
import {
  MultiCookerProgramSettings,
  type MultiCookerProgramSettingsProps,
} from './multi-cooker-program-settings';

export default {
  title: 'ui/pages/MultiCookerProgramSettings',
  component: MultiCookerProgramSettings,
  args: {
    productsList: [
      {id: 1, name: 'Мясо', hours: 0, minutes: 40, program: 0},
      {id: 3, name: 'Рыба', hours: 0, minutes: 25, program: 0},
      {id: 4, name: 'Овощи', hours: 0, minutes: 15, program: 0},
    ],
    cookingTimeList: getTimeList({startHour: 0, startMinute: 5, endHour: 4, endMinute: 0, stepMinutes: 5}),
    temperatureList: getTemperatureList(),
    defaultProductId: '1',
    defaultTemperature: getTemperatureItem(100),
    defaultCookingTime: getTimeItem(0, 40),
    defaultAutoHeating: true,
    availableTemperatureSetting: true,
    availableAutoHeating: true,
    isChangeMode: false,
    isLoading: false,
  },
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const MultiCookerProgramSettingsStory = (args: MultiCookerProgramSettingsProps) => (
  <MultiCookerProgramSettings {...args} />
);
