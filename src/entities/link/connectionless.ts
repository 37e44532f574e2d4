/** Of a link through gateway or cloud: they hold the connection to the appliance, and this phone has none to lose. */
export const connectionless = {
  state: 'ready',
  reconnect: async () => undefined,
  keep: () => () => undefined,
} as const;
