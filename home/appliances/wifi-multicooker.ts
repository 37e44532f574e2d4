import type {Clock} from '../clock';
import {multicookerPresets} from '../cloud/catalogue/multicooker';
import {createFirmware} from './firmware';
import {
  createMulticookerBody,
  DELAYED_START,
  EXECUTE,
  HEAT,
  HEAT_TO_BOIL,
  STANDBY,
  WAIT_PRODUCT,
} from './multicooker-body';

const workModes: Record<number, string> = {
  [DELAYED_START]: 'DELAYED',
  [HEAT_TO_BOIL]: 'COOKING',
  [WAIT_PRODUCT]: 'COOKING',
  [EXECUTE]: 'COOKING',
  [HEAT]: 'WARMING',
};

type Parameters = {
  programId?: number;
  autoWarming?: boolean;
  cookTemperature?: number;
  cookTime?: number;
  delayTime?: number;
};

/** A multicooker that the cloud commands, half an hour before its soup is ready. */
export const createWifiMulticooker = (clock: Clock) => {
  const body = createMulticookerBody(clock);
  const panel = {lock: false, mute: false};
  body.set({program: 2, temperature: 95, cookMinutes: 35});
  body.start();

  /** It always has a program: the first, when nothing else was chosen. */
  const wake = () => {
    if (body.now().state === STANDBY) body.set(programOf(0));
  };

  return {
    body,
    panel,
    /** Switched off or without its network: the cloud gets no answer. */
    isInReach: true,
    firmware: createFirmware(clock),
    read: () => {
      const {state, minutesLeft} = body.now();
      const isDelayed = state === DELAYED_START;
      const isToCome = isDelayed || state === HEAT_TO_BOIL || state === WAIT_PRODUCT;
      return {
        ...panel,
        programId: body.food.program,
        workMode: workModes[state] ?? 'IDLE',
        cookTemperature: body.food.temperature,
        remainTime: isToCome ? body.food.cookMinutes : minutesLeft,
        delayTime: isDelayed ? minutesLeft : 0,
      };
    },
    /** What it is not told stays as it is. */
    set: ({programId, autoWarming, cookTemperature, cookTime, delayTime}: Parameters) => {
      const change = {
        isHeating: autoWarming,
        temperature: cookTemperature,
        cookMinutes: cookTime,
        delayMinutes: delayTime,
      };
      const told = Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined));
      wake();
      body.set({...(programId !== undefined && programOf(programId)), ...told});
    },
    start: () => {
      wake();
      body.start();
    },
    change: (values: Partial<typeof panel>) => void Object.assign(panel, values),
  };
};

/** A program as the catalogue has it. */
const programOf = (program: number) => {
  const values = multicookerPresets[program]?.command[0]?.values ?? [];
  const valueNamed = (wanted: string) => values.find(({name}) => name === wanted)?.value ?? 0;
  const cookMinutes = valueNamed('timeHours') * 60 + valueNamed('timeMinutes');
  return {program, temperature: valueNamed('temperature'), cookMinutes, delayMinutes: 0, isHeating: false};
};
