/*
 * Storybook story for the filter reset page, with fixed numbers for resourceFilter and filter; no
 * handlers are logged.
 */
import {AirCleanerResetFilter, type AirCleanerResetFilterProps} from './air-cleaner-reset-filter';

export default {
  title: 'AirCleanerSchedule',
  component: AirCleanerResetFilter,
  args: {resourceFilter: 2200, filter: 80},
};

export const AirCleanerScheduleStory = (args: AirCleanerResetFilterProps) => (
  <AirCleanerResetFilter {...args} />
);
