import {getAnalytics, logEvent} from '@react-native-firebase/analytics';
import type {Analytics} from './types';

export const analytics: Analytics = {
  screenView: async params => {
    try {
      await logEvent(getAnalytics(), 'screen_view', params);
    } catch {
      // a lost screen view must not touch the screen
    }
  },
};
