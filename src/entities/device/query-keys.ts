/** A key stands for all that begin with it. */
export const DEVICES_QUERY_KEYS = {
  all: ['devices'],
  list: () => ['devices', 'list'],
  history: () => ['devices', 'history'],
  deviceHistory: (deviceId: string) => ['devices', 'history', deviceId],
  shareUsers: (deviceId: string) => ['devices', 'shareUsers', deviceId],
};
