import type {Clock} from '../clock';
import {createGattAppliance} from './gatt';

const REPORTS = 0xfff1;
const COMMANDS = 0xfff2;

export const WORKS = 0;
export const POWER_LOSS = 1;
export const NO_SURFACE = 2;

const WAITING = 0;
const PAUSE = 8;
/** So long it waits after a pause for what to do next. */
const PAUSE_MS = 500;

/** It cleans until it is paused, lifted off the glass or without power, and takes a new program only after a pause. */
export const createWindowRobot = ({clock, ...options}: {address: string; model: string; clock: Clock}) => {
  const robot = {status: WORKS, program: WAITING};
  let pausedAt = 0;

  const appliance = createGattAppliance({
    ...options,
    service: 0xfff0,
    characteristics: [REPORTS, COMMANDS],
    speak: say => {
      if (robot.program === PAUSE && clock.now() >= pausedAt + PAUSE_MS) robot.program = WAITING;
      say(REPORTS, 0, 0, 0, 0, robot.status, 0, robot.program);
    },
    told: (_characteristic, bytes) => {
      const program = bytes[2] ?? WAITING;
      const isFramed = bytes.length === 13 && bytes[0] === 0xf5 && bytes[12] === 0x5f;
      if (!isFramed || robot.status !== WORKS) return;
      if (program === PAUSE) pausedAt = clock.now();
      if (program === PAUSE || robot.program === PAUSE) robot.program = program;
    },
  });
  return Object.assign(appliance, {robot});
};
