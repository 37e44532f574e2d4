import {type Purpose, purposeOf} from './purpose';

/**
 * How many requests may be under way when one more leaves. A phone opens five connections to the cloud: however many
 * answers hang, one is free for whoever wants an appliance to stop.
 */
const most: Record<Purpose, number> = {reading: 3, setting: 4, decision: Number.POSITIVE_INFINITY};

/** Lets a command leave as soon as there is room for it. */
export const createRoom = () => {
  let underWay = 0;
  const waiting: {purpose: Purpose; enter: () => void}[] = [];

  const hasRoomFor = (purpose: Purpose) => underWay < most[purpose];

  const enter = (purpose: Purpose) =>
    new Promise<void>(resolve => {
      const enter = () => {
        underWay += 1;
        resolve();
      };
      if (hasRoomFor(purpose)) enter();
      else waiting.push({purpose, enter});
    });

  const leave = () => {
    underWay -= 1;
    const next = waiting.findIndex(({purpose}) => hasRoomFor(purpose));
    if (next >= 0) waiting.splice(next, 1)[0]?.enter();
  };

  return async <Answer>(command: string, send: () => Promise<Answer>) => {
    await enter(purposeOf(command));
    return send().finally(leave);
  };
};

/** Gateways are reached through the cloud too. */
export const inCloudsRoom = createRoom();
