/*
 * Shows the iron page in Storybook with a choice of status and direction. Safe mode lives in local
 * state, because the page displays just the value it is given.
 */
import {useState} from 'react';
import {Iron, type IronProps} from './iron';

export default {
  title: 'ui/pages/Iron',
  component: Iron,
  args: {status: 'ON', direction: 'UP', isLoading: false},
  argTypes: {
    status: {control: 'select', options: ['NOT_AVAILABLE', 'OFF', 'ON']},
    direction: {control: 'select', options: ['UP', 'DOWN', 'LEFT', 'RIGHT']},
    onChangeSafeMode: {action: 'onChangeSafeMode'},
    onTurnOff: {action: 'onTurnOff'},
    onReconnect: {action: 'onReconnect'},
  },
};

export const IronStory = (args: IronProps) => {
  const [isSafeMode, setIsSafeMode] = useState(false);
  // Logs the change, then stores it so that the switch follows.
  const change = (isOn: boolean) => {
    args.onChangeSafeMode(isOn);
    setIsSafeMode(isOn);
  };
  return <Iron {...args} isSafeMode={isSafeMode} onChangeSafeMode={change} />;
};
