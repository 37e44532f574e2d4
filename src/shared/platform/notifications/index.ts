import {deleteToken, getMessaging, getToken} from '@react-native-firebase/messaging';
import type {Notifications} from './types';

export const notifications: Pick<Notifications, 'token' | 'deleteToken'> = {
  token: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
};
