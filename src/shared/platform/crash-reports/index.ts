import {captureException, init, wrap} from '@sentry/react-native';
import type {CrashReports} from './types';

export const crashReports: CrashReports = {
  start: address => init({dsn: address, tracesSampleRate: 1, enabled: true}),
  wrap,
  capture: error => void captureException(error),
};
