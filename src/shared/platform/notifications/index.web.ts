import {home} from '../home-line';
import type {Notifications} from './types';

export const notifications: Pick<Notifications, 'token' | 'deleteToken'> = {
  token: () => home.call('pushToken'),
  deleteToken: () => home.call('deletePushToken'),
};
