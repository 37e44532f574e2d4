import type {Tabs} from './types';

const nothing = () => undefined;

export const tabs: Tabs = {
  inTurn: (_task, run) => run(),
  tellUserChanged: nothing,
  followUser: nothing,
  followKept: nothing,
};
