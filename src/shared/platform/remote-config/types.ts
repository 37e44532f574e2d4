type RemoteValue = string | boolean;

/** The values that the service delivers for the keys of `defaults`, each in the type of its default. */
export type RemoteConfig = {fetch<T extends Record<string, RemoteValue>>(defaults: T): Promise<Partial<T>>};
