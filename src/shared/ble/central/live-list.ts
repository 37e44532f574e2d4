import type {Peripheral} from '@/shared/platform/bluetooth';

/** The peripherals around, as long as they keep advertising. */
export type LiveList = {
  /** In the order of their first report; the same list as long as nobody comes or goes. */
  devices: Peripheral[];
  /** For how many more ticks each stays listed without a new report. */
  remaining: Record<string, number>;
  time: number;
  reportedAt: number;
  longestGap: number;
};

export const TICK_MS = 100;

const SHORTEST_GAP_MS = 400;
const TICKS_PER_MS = 0.01618;

export const emptyLiveList = (now: number): LiveList => ({
  devices: [],
  remaining: {},
  time: now,
  reportedAt: now,
  longestGap: SHORTEST_GAP_MS,
});

/** Where reports come seldom, everybody stays listed for longer without one. */
export const afterReport = (list: LiveList, peripheral: Peripheral): LiveList => {
  const longestGap = Math.max(list.longestGap, list.time - list.reportedAt);
  const isListed = list.devices.some(({id}) => id === peripheral.id);
  return {
    ...list,
    devices: isListed ? list.devices : [...list.devices, peripheral],
    remaining: {...list.remaining, [peripheral.id]: longestGap * TICKS_PER_MS},
    reportedAt: list.time,
    longestGap,
  };
};

export const afterTick = (list: LiveList, now: number): LiveList => {
  const staying = Object.entries(list.remaining).filter(([, ticks]) => ticks > 0);
  const remaining = Object.fromEntries(staying.map(([id, ticks]) => [id, ticks - 1]));
  const devices = list.devices.filter(({id}) => id in remaining);
  return {
    ...list,
    devices: devices.length < list.devices.length ? devices : list.devices,
    remaining,
    time: now,
  };
};
