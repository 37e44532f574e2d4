/*
 * Asks the home for its settings, and keeps only those whose keys the defaults have.
 */
import {home} from '../home-line';
import type {RemoteConfig} from './types';

export const remoteConfig: RemoteConfig = {
  fetch: async <T extends object>(defaults: T) => {
    const delivered = Object.entries(await home.call('remoteConfig'));
    return Object.fromEntries(delivered.filter(([key]) => Object.hasOwn(defaults, key))) as Partial<T>;
  },
};
