import {home} from '../home-line';
import type {Permission, PermissionStatus, Permissions} from './types';

export type {Permission, PermissionStatus, Rationale} from './types';

export const permissions: Permissions = {
  // The dialog for files opens only during a press, which is over when the home answers.
  check: async names => (names.some(isOfFiles) ? notNeeded(names) : home.call('permissions', names)),
  request: names => home.call('askPermissions', names),
};

const isOfFiles = (name: Permission) => name === 'readStorage' || name === 'writeStorage';

const notNeeded = <P extends Permission>(names: P[]) =>
  Object.fromEntries(names.map(name => [name, 'unavailable'])) as Record<P, PermissionStatus>;
