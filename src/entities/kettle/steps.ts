import type {Step} from '@/entities/appliance';
import type {Values} from '@/shared/ble';
import type {Kettle, KettleSettings, KettleTraits} from './kettle';
import {type KettleKind, kettleKinds} from './kinds';

/** Whether the water is to boil, also if it is to cool to a temperature afterwards and be kept at that. */
export const boils = ({temperature}: KettleSettings, traits: KettleTraits) =>
  temperature === 0 || (kettleKinds[traits.kind].boilsFirst && traits.isHeatingWithBoiling);

export const programOf = (settings: KettleSettings, traits: KettleTraits) =>
  boils(settings, traits) ? 'BOIL' : 'HEAT';

type Steps = (kettle: Kettle, settings: KettleSettings, traits: KettleTraits) => Step[];

type Start = {
  steps: Steps;
  /** What the page shows before the answer: the cloud takes its time. */
  shows?: (kettle: Kettle, traits: KettleTraits) => Partial<Kettle>;
};

const startThroughCloud: Steps = (_kettle, settings, traits) => {
  const {temperature: warmTemperature, boilTime: boilingDuration} = settings;
  return boils(settings, traits)
    ? [{send: 'StartBoil', values: {warmTemperature, boilingDuration}}]
    : [{send: 'StartHeating', values: {warmTemperature}}];
};

/** How each kind is started. */
export const starts: Record<KettleKind, Start> = {
  usual: {
    steps: (kettle, settings, traits) => [
      ...(kettle.program === 'LIGHT' ? setUsual(kettle, settings, traits) : []),
      {send: 'Start', needs: 'success'},
    ],
  },
  e420v: {
    steps: (kettle, settings, traits) =>
      setProgram(kettle, {
        program: traits.kettleProgramMap[programOf(settings, traits)],
        temperature: settings.temperature,
        isBlocked: kettle.isBlocked,
      }),
  },
  wifi: {
    steps: startThroughCloud,
    shows: ({settings}, traits) =>
      boils(settings.shown, traits) ? {isAhead: true, status: 'ON'} : {isAhead: true},
  },
  wifiCard: {steps: startThroughCloud, shows: () => ({status: 'ON', isLoading: false})},
};

/** Tells the kettle what to do at its next start, or from now on if it heats. */
export const choiceSteps: Steps = (kettle, settings, traits) => {
  if (kettleKinds[traits.kind].keeps.length === 0) return setUsual(kettle, settings, traits);
  const isHeating = kettle.status === 'ON' && kettle.underWay?.order !== 'stop';
  return isHeating ? starts[traits.kind].steps(kettle, settings, traits) : endLight(kettle);
};

const setUsual: Steps = (kettle, settings, traits) =>
  setProgram(kettle, {
    program: traits.kettleProgramMap[programOf(settings, traits)],
    paletteID: traits.kettlePaletteIDMap.BOIL_LIGHT,
    temperature: settings.temperature,
    boilingDuration: settings.boilTime,
  });

const setProgram = (kettle: Kettle, values: Values): Step[] => [
  ...endLight(kettle),
  {send: 'SetFullProgram', values, needs: 'success'},
];

const endLight = ({program}: Kettle) => (program === 'LIGHT' ? [STOP_LIGHT] : []);

/**
 * The night light is a program too; the kettle drops the next one when it follows at once. An idle kettle may name the light
 * still, and refuse to stop: that must not keep it from being started.
 */
export const STOP_LIGHT: Step = {send: 'Stop', pause: 100};
