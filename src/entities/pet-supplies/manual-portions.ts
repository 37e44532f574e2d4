import {getPropNumber} from '@/shared/lib/props';

/** What each tray gave last by hand. A feeder that has never fed says nothing. */
export const manualPortions = (feeder: {manualFeed?: unknown; manualFeed2?: unknown}) => ({
  manualFeed: getPropNumber(feeder, 'manualFeed', 1),
  manualFeed2: getPropNumber(feeder, 'manualFeed2', 0),
});
