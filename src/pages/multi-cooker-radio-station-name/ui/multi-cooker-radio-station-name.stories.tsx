/*
 * Shows the naming page for a station called 'Новости', a name that is also among the existing
 * ones, and logs each saved name.
 */
import {
  MultiCookerRadioStationName,
  type MultiCookerRadioStationNameProps,
} from './multi-cooker-radio-station-name';

export default {
  title: 'ui/pages/MultiCookerRadioStationName',
  component: MultiCookerRadioStationName,
  args: {stationName: 'Новости', existedStations: ['Новости', 'Джаз']},
  argTypes: {onStationSave: {action: 'onStationSave'}},
};

export const MultiCookerRadioStationNameStory = (args: MultiCookerRadioStationNameProps) => (
  <MultiCookerRadioStationName {...args} />
);
