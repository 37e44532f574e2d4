import type {Tabs} from './types';

const nothing = () => undefined;

export const tabs: Tabs = {
  inTurn: (_task, run) => run(),
  once: (_task, act) => act(),
  tellUserChanged: nothing,
  followUser: nothing,
  followKept: nothing,
};
