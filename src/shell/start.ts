/*
 * Runs the start-up steps in one synchronous pass. Nothing is awaited, so work that a step does
 * asynchronously may still be under way when start returns.
 */
import {restoreSession} from '@/entities/session';
import {queryClient} from '@/shared/api/query';
import {config} from '@/shared/config';
import {updateDeviceId} from '@/shared/lib/device-id';
import {hasUnfinishedWork} from '@/shared/lib/unfinished-work';
import {crashReports} from '@/shared/platform/crash-reports';
import {notifications} from '@/shared/platform/notifications';
import {performance} from '@/shared/platform/performance';
import {screen} from '@/shared/platform/screen';
import {tabs} from '@/shared/platform/tabs';
import {timeZone} from '@/shared/platform/time-zone';
import {connectCloud} from './cloud';

/** What must stand before anything is drawn. */
export const start = () => {
  // Comes first, so that the later steps run with crash reporting already begun.
  crashReports.start(config.crashReportAddress);
  screen.keepSplash();
  performance.enable();
  notifications.start();
  connectCloud();
  tabs.followUser();
  updateDeviceId();
  restoreSession();
  // Passed as a function, so each call looks at the state of that moment: one mutation in flight
  // makes it true even with no other unfinished work.
  timeZone.follow(() => hasUnfinishedWork() || queryClient.isMutating() > 0);
};
