import type {Clock} from '../clock';
import {createFirmware} from './firmware';
import {BOIL, createKettleBody, HEAT, RUNNING} from './kettle-body';

/** A kettle that the cloud commands. It is on its way to boiling water, slowly, for tea. */
export const createWifiKettle = (clock: Clock) => {
  const {water, read, change, start, stop} = createKettleBody(clock);
  change({degreesPerSecond: 0.5, temperature: 85, boilingDuration: 7});
  start();

  const state = () => {
    if (water.state !== RUNNING) return 0;
    if (water.program === HEAT) return 2;
    return water.temperature === 0 ? 1 : 3;
  };

  return {
    water,
    /** Switched off or without its network: the cloud gets no answer. */
    isInReach: true,
    firmware: createFirmware(clock),
    read: () => ({
      ...read(),
      state: state(),
      isBoiling: water.state === RUNNING && water.program === BOIL && !water.hasBoiled,
    }),
    boil: (temperature: number, boilingDuration: number) => {
      change({program: BOIL, temperature, boilingDuration});
      start();
    },
    heat: (temperature: number) => {
      change({program: HEAT, temperature});
      start();
    },
    stop,
    change,
  };
};
