import {sessionEnded} from '@/shared/api';
import type {Values} from '@/shared/ble';
import {$sessionNumber} from '@/shared/lib/store';
import {type Purpose, purposeOf} from './purpose';

/**
 * How many requests may be under way when one more leaves. A phone opens five connections to the cloud: however many
 * answers hang, one is free for whoever wants an appliance to stop.
 */
const most: Record<Exclude<Purpose, 'decision'>, number> = {reading: 3, setting: 4};

/** So many questions to one appliance: if it answers none, there is still room for those to others. */
const MOST_QUESTIONS = 2;

type Command = {
  /** In which the link was made. What still waits when it ends goes with it: nobody else's token may carry it. */
  session: number;
  deviceId: string;
  name: string;
  values?: Values;
};

/** Lets each command leave as soon as there is room for it beside those that are under way. */
export const createTraffic = () => {
  const underWay = new Set<Command>();
  const waiting: {command: Command; leave: () => void}[] = [];
  /** Pages ask again and again: a question that has not left yet is sent once for all of them. */
  const unasked = new Map<string, Promise<unknown>>();

  const hasRoomFor = ({session, deviceId, name}: Command) => {
    const purpose = purposeOf(name);
    if (purpose === 'decision') return true;
    // Nobody waits any more for what a session that has ended has asked; only its connections are still taken.
    const own = [...underWay].filter(command => command.session === session);
    if (purpose === 'reading' && questionsTo(deviceId, own).length >= MOST_QUESTIONS) return false;
    return own.length < most[purpose] && underWay.size < most.setting;
  };

  const begin = (command: Command) =>
    new Promise<void>(resolve => {
      const leave = () => {
        underWay.add(command);
        resolve();
      };
      if (hasRoomFor(command)) leave();
      else waiting.push({command, leave});
    });

  const end = (command: Command) => {
    underWay.delete(command);
    const next = waiting.findIndex(({command}) => hasRoomFor(command));
    if (next >= 0) waiting.splice(next, 1)[0]?.leave();
  };

  const sendInTurn = async <Answer>(command: Command, send: () => Promise<Answer>) => {
    await begin(command);
    return send().finally(() => end(command));
  };

  return <Answer>(command: Command, send: () => Promise<Answer>): Promise<Answer> => {
    const question = JSON.stringify(command);
    const ask = async () => {
      unasked.delete(question);
      if (command.session !== $sessionNumber.getState()) throw sessionEnded();
      return send();
    };
    if (purposeOf(command.name) !== 'reading') return sendInTurn(command, ask);
    const answer = unasked.get(question) ?? sendInTurn(command, ask);
    unasked.set(question, answer);
    return answer as Promise<Answer>;
  };
};

const questionsTo = (appliance: string, commands: Command[]) =>
  commands.filter(({deviceId, name}) => deviceId === appliance && purposeOf(name) === 'reading');

/** For the commands to gateways too, which the cloud passes on. */
export const throughCloud = createTraffic();
