import {home} from '../home-line';
import type {Permissions} from './types';

export type {Permission, PermissionStatus, Rationale} from './types';

export const permissions: Permissions = {
  check: names => home.call('permissions', names),
  request: names => home.call('askPermissions', names),
};
