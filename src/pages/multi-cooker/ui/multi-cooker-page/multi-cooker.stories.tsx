/*
 * Shows the main multicooker page with 1:15 left of a 1:30 program and all optional features
 * available. It starts as 'NOT_AVAILABLE', which disables the radio button and the sound and lock
 * switches; pick another status in the controls to try them.
 */
import {useState} from 'react';
import {mockMultiCookerPresets} from '@/entities/multi-cooker';
import {MultiCooker, type MultiCookerProps} from './multi-cooker';

export default {
  title: 'ui/pages/MultiCooker',
  component: MultiCooker,
  args: {
    status: 'NOT_AVAILABLE',
    series: 'QAX-PBN531',
    currentProgram: mockMultiCookerPresets[0],
    timeHours: 1,
    timeMinutes: 15,
    delayedHours: 1,
    delayedMinutes: 15,
    temperature: 83,
    programDuration: {hours: 1, minutes: 30},
    isLoading: false,
    isMultiCookerRadioEnabled: false,
    isMultiCookerRecipesAvailable: true,
    isMultiCookerRadioAvailable: true,
    isMultiCookerSoundNotificationsAvailable: true,
    isMultiCookerLockingAvailable: true,
    isChangingWorkingProgramAvailable: true,
  },
  argTypes: {
    status: {
      control: 'select',
      options: ['NOT_AVAILABLE', 'READY', 'DELAYED_START', 'ON', 'HEAT_TO_BOIL', 'WAIT_PRODUCT', 'HEATING'],
    },
    series: {control: 'select', options: ['QAX-PBN531', 'HVN-P520V', 'HVN-P530V']},
    onSelectProgramPress: {action: 'onSelectProgramPress'},
  },
};

export const MultiCookerStory = (args: MultiCookerProps) => {
  // Sound and lock are kept here so that the switches respond. They are passed after the args and
  // so win over args of the same name.
  const [hasSound, setHasSound] = useState(false);
  const [isBlocked, setIsBlocked] = useState(false);
  return (
    <MultiCooker
      {...args}
      hasSoundNotifications={hasSound}
      isBlocked={isBlocked}
      onChangeNotifications={setHasSound}
      onChangeBlock={setIsBlocked}
    />
  );
};
