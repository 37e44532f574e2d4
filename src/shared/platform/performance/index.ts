/*
 * Lets Firebase collect performance data from the moment `enable` is called.
 */
import {getPerformance} from '@react-native-firebase/perf';
import type {Performance} from './types';

export const performance: Performance = {
  enable: () => {
    getPerformance().dataCollectionEnabled = true;
  },
};
