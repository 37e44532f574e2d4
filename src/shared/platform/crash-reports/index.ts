import {captureException, init, wrap} from '@sentry/react-native';
import type {CrashReports} from './types';
import {withoutQueries} from './without-queries';

export const crashReports: CrashReports = {
  start: address =>
    init({
      dsn: address,
      tracesSampleRate: 1,
      enabled: true,
      // What was logged may hold anything, circles too: only the top is looked at here, and the rest in the report.
      beforeBreadcrumb: breadcrumb => withoutQueries(breadcrumb, 3),
      beforeSend: report => withoutQueries(report),
      beforeSendTransaction: report => withoutQueries(report),
    }),
  wrap,
  capture: error => void captureException(error),
};
