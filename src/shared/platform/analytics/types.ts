/** Never throws: a view that the service refuses is dropped. */
export type Analytics = {screenView(params: Record<string, string | undefined>): Promise<void>};
