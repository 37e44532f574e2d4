import type {TuyaState} from './tuya-appliance';

/** What else changes when somebody chooses a time, like "2h" or "cancel", or switches the appliance off. */
export const followStopTimer = ({countdown_set, switch: isOn}: TuyaState): TuyaState => ({
  ...(countdown_set !== undefined && {countdown_left: minutesOf(countdown_set)}),
  ...(isOn === false && {countdown_set: 'cancel', countdown_left: 0}),
});

const minutesOf = (choice: unknown) => (Number.parseInt(String(choice), 10) || 0) * 60;

/** The timer runs down, minute by minute, and switches the appliance off. */
export const countDown = ({countdown_left}: TuyaState): TuyaState => {
  const left = Number(countdown_left) - 1;
  if (left < 0) return {};
  return left > 0 ? {countdown_left: left} : {countdown_left: 0, countdown_set: 'cancel', switch: false};
};
