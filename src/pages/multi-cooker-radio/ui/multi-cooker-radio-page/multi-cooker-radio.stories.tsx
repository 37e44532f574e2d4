/*
 * Shows the radio page with three stations, the second of which has no name and so appears under
 * its frequency, 101.2. The radio starts switched off, so stations cannot be selected until the
 * status control is set to 'ON'.
 */
import {useState} from 'react';
import {MultiCookerRadio, type MultiCookerRadioProps} from './multi-cooker-radio';

export default {
  title: 'ui/pages/MultiCookerRadio',
  component: MultiCookerRadio,
  args: {
    isLoading: false,
    status: 'OFF',
    frequency: '104.8',
    volume: 5,
    isSaveMode: false,
    stations: [
      {stationId: 0, name: 'Новости', frequency: '87.5'},
      {stationId: 1, name: '', frequency: '101.2'},
      {stationId: 2, name: 'Джаз', frequency: '104.8'},
    ],
  },
  argTypes: {
    status: {control: 'select', options: ['ON', 'OFF']},
    onStart: {action: 'onStart'},
    onStop: {action: 'onStop'},
    onChangeVolume: {action: 'onChangeVolume'},
    onStartAutoScan: {action: 'onStartAutoScan'},
    onStopAutoScan: {action: 'onStopAutoScan'},
    onSetFrequency: {action: 'onSetFrequency'},
    onSaveStation: {action: 'onSaveStation'},
    onRenameStation: {action: 'onRenameStation'},
  },
};

export const MultiCookerRadioStory = (args: MultiCookerRadioProps) => {
  // Kept here so that a press moves the selection; the frequency shown still comes from the args.
  const [stationId, setStationId] = useState(0);
  return <MultiCookerRadio {...args} stationId={stationId} onSelectStation={setStationId} />;
};
