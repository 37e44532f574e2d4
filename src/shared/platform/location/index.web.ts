/*
 * Takes the state of the location switch, and its changes, from the home.
 */
import {home} from '../home-line';
import type {Location} from './types';

export const location: Location = {
  findsDevices: true,
  isOn: () => home.call('isLocationOn'),
  onChange: listener => home.on('locationChanged', listener),
};
