import type {Clock} from '../clock';
import {createFirmware} from './firmware';

const MINUTE = 60_000;

/** A multicooker that the cloud commands, half an hour before its soup is ready. */
export const createWifiMulticooker = (clock: Clock) => {
  const cooking = {
    workMode: 'COOKING',
    programId: 'soup',
    cookTemperature: 95,
    endsAt: clock.now() + 35 * MINUTE,
    delayTime: 0,
    lock: false,
    mute: false,
  };
  return {
    cooking,
    isInReach: true,
    firmware: createFirmware(clock),
    read: () => {
      const {endsAt, ...state} = cooking;
      const remainTime = Math.max(0, Math.ceil((endsAt - clock.now()) / MINUTE));
      if (remainTime === 0) cooking.workMode = 'IDLE';
      return {...state, workMode: cooking.workMode, remainTime};
    },
  };
};
