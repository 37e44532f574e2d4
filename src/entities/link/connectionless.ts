/** What a link has that can neither be lost nor made: somebody else holds the connection. */
export const connectionless = {
  state: 'ready',
  reconnect: async () => undefined,
  keep: () => () => undefined,
} as const;
