/*
 * With no other tab to wait for, tasks run at once and nothing has to be released.
 */
import type {Tabs} from './types';

const nothing = () => undefined;

export const tabs: Tabs = {
  inTurn: (_task, run) => run(),
  claim: (_task, act) => {
    act();
    return nothing;
  },
  tellUserChanged: nothing,
  followUser: nothing,
  followKept: nothing,
};
