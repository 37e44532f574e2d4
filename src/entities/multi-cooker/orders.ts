import type {Step} from '@/entities/appliance';
import {isNotRefused} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {splitTime, sumTime} from '@/shared/lib/time';
import type {MultiCookerPreset} from './presets';
import type {joinProgram} from './program';
import {factsOf, getMultiCookerSeries} from './series';

type Time = {hours: number; minutes: number};

type Settings = {
  /** Not told when the program knows it by itself. */
  temperature?: number;
  cookingTime: Time;
  isHeating?: boolean;
  product: number;
};

/** A program with all that belongs to it. The cloud is told only what is to change. */
const programStep = (
  {id: program}: MultiCookerPreset,
  {temperature, cookingTime, isHeating, product: ingredient}: Settings,
  {hours: delayedHours, minutes: delayedMinutes}: Time = {hours: 0, minutes: 0},
): Step => {
  const {hours: timeHours, minutes: timeMinutes} = cookingTime;
  const delay = {delayedHours, delayedMinutes};
  const values = {program, temperature, timeHours, timeMinutes, ...delay, isHeating, ingredient};
  return {send: 'SetFullProgram', values};
};

/** For the `needs` of a program. */
export const isTaken = (model: string) => (reply: Partial<Reply>) =>
  factsOfModel(model).isSilent || Boolean(reply.success);

/** For those of a start and a stop. */
export const isObeyed = (model: string) => (reply: Partial<Reply>) =>
  factsOfModel(model).isSilent || isNotRefused(reply);

const factsOfModel = (model: string) => factsOf(getMultiCookerSeries(model));

/** Another program, as the catalogue has it. */
export const choiceSteps = (model: string, preset: MultiCookerPreset, {carrier}: Link): Step[] => {
  if (carrier === 'cloud') return [{send: 'SetFullProgram', values: {program: preset.id}}];
  const {temperature, hours, minutes, products} = preset;
  const settings = {
    temperature,
    cookingTime: {hours, minutes},
    isHeating: false,
    product: products[0]?.id ?? 0,
  };
  return [{...programStep(preset, settings), needs: isTaken(model)}];
};

/** Other settings of the current program, also while it runs. */
export const settingsSteps = (
  model: string,
  preset: MultiCookerPreset,
  settings: Settings,
  {carrier}: Link,
): Step[] => {
  if (carrier !== 'cloud') return [{...programStep(preset, settings), needs: isTaken(model)}];
  const {temperature, isHeating, cookingTime} = settings;
  const {hours: timeHours, minutes: timeMinutes} = cookingTime;
  return [{send: 'SetFullProgram', values: {temperature, isHeating, timeHours, timeMinutes}}];
};

/** The current program, to start in so many minutes. */
export const delayedStartSteps = (
  model: string,
  preset: MultiCookerPreset,
  program: ReturnType<typeof joinProgram>['currentProgram'],
  delay: number,
  link: Link,
): Step[] => {
  const {hours, minutes} = splitTime(delay);
  if (link.carrier === 'cloud') {
    const values = {delayedHours: hours, delayedMinutes: minutes};
    return [{send: 'SetFullProgram', values}, {send: 'Start'}];
  }
  const {cookingTime, withHeating: isHeating} = program;
  const [endHours, endMinutes] = sumTime(hours, minutes, cookingTime.hours, cookingTime.minutes);
  const time = factsOfModel(model).takesDelayToEnd
    ? {hours: endHours, minutes: endMinutes}
    : {hours, minutes};
  const set = programStep(preset, {...program, isHeating}, time);
  const start = link.can('Start') ? [{send: 'Start', needs: isObeyed(model)}] : [];
  return [{...set, needs: isTaken(model), pause: 500}, ...start];
};
