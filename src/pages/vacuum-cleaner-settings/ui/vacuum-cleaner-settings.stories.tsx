/*
 * Starts with three empty ranges, so no card is seen until options are entered in the controls.
 */
import {VacuumCleanerSettings, type VacuumCleanerSettingsProps} from './vacuum-cleaner-settings';

export default {
  title: 'VacuumCleanerSettings',
  component: VacuumCleanerSettings,
  args: {suctionRange: [], dustCollectionRange: [], cisternRange: []},
};

export const VacuumCleanerSettingsStory = (args: VacuumCleanerSettingsProps) => (
  <VacuumCleanerSettings {...args} />
);
