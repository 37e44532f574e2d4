import type {Values} from '@/shared/ble';
import {type Purpose, purposeOf} from './purpose';

/**
 * How many requests may be under way when one more leaves. A phone opens five connections to the cloud: however many
 * answers hang, one is free for whoever wants an appliance to stop.
 */
const most: Record<Purpose, number> = {reading: 3, setting: 4, decision: Number.POSITIVE_INFINITY};

type Command = {deviceId: string; name: string; values?: Values};

/** Lets each command leave as soon as there is room for it beside those that are under way. */
export const createTraffic = () => {
  let underWay = 0;
  const waiting: {purpose: Purpose; begin: () => void}[] = [];
  /** Pages ask again and again: a question that has not left yet is sent once for all of them. */
  const unasked = new Map<string, Promise<unknown>>();

  const hasRoomFor = (purpose: Purpose) => underWay < most[purpose];

  const begin = (purpose: Purpose) =>
    new Promise<void>(resolve => {
      const begin = () => {
        underWay += 1;
        resolve();
      };
      if (hasRoomFor(purpose)) begin();
      else waiting.push({purpose, begin});
    });

  const end = () => {
    underWay -= 1;
    const next = waiting.findIndex(({purpose}) => hasRoomFor(purpose));
    if (next >= 0) waiting.splice(next, 1)[0]?.begin();
  };

  const sendInTurn = async <Answer>(purpose: Purpose, send: () => Promise<Answer>) => {
    await begin(purpose);
    return send().finally(end);
  };

  return <Answer>(command: Command, send: () => Promise<Answer>): Promise<Answer> => {
    const purpose = purposeOf(command.name);
    if (purpose !== 'reading') return sendInTurn(purpose, send);
    const question = JSON.stringify(command);
    const ask = () => {
      unasked.delete(question);
      return send();
    };
    const answer = unasked.get(question) ?? sendInTurn(purpose, ask);
    unasked.set(question, answer);
    return answer as Promise<Answer>;
  };
};

/** For the commands to gateways too, which the cloud passes on. */
export const throughCloud = createTraffic();
