import {home} from '../home-line';
import type {Analytics} from './types';

export const analytics: Analytics = {
  screenView: params => home.call('screenView', params).catch(() => undefined), // a lost view must not touch the screen
};
