import type {LocalPush} from './remote-push';

/** Each answers whether it has taken the push. */
type PushSubscriber = {
  onReceive: (push: LocalPush) => Promise<boolean>;
  onOpen: (push: LocalPush) => Promise<boolean>;
};

type Way = keyof PushSubscriber;

/**
 * Hands each push to all who have subscribed. The latest that nobody takes waits for the next one to come: a press on a
 * notification may start the app, whose screens open only after the sign-in.
 */
export const createPushHub = () => {
  const subscribers = new Set<PushSubscriber>();
  const waiting = new Map<Way, LocalPush>();

  const offer = async (way: Way, push: LocalPush, to: PushSubscriber[]) => {
    const answers = await Promise.allSettled(to.map(subscriber => subscriber[way](push)));
    const isTaken = answers.some(answer => answer.status === 'fulfilled' && answer.value);
    if (isTaken && waiting.get(way) === push) waiting.delete(way);
  };

  return {
    dispatch: (way: Way, push: LocalPush) => {
      waiting.set(way, push);
      return offer(way, push, [...subscribers]);
    },
    subscribe: (subscriber: PushSubscriber) => {
      subscribers.add(subscriber);
      for (const [way, push] of waiting) void offer(way, push, [subscriber]);
      return () => void subscribers.delete(subscriber);
    },
  };
};
