/*
 * Shows the whole vacuum cleaner page, ready and fully charged. The state can be switched among
 * the four named ones to see their buttons, and each press appears as an action without changing
 * the state.
 */
import {VacuumCleaner, type VacuumCleanerProps} from './vacuum-cleaner';

export default {
  title: 'VacuumCleaner',
  component: VacuumCleaner,
  args: {isLoading: false, isActive: true, state: 'READY', batteryPercent: 100, duration: 9, square: 13},
  argTypes: {
    state: {control: 'select', options: ['READY', 'INPROGRESS', 'PAUSED', 'NOT_AVAILABLE']},
    onAutomaticCleanningPress: {action: 'onAutomaticCleanningPress'},
    onCleanningSettingsPress: {action: 'onCleanningSettingsPress'},
    onPausePress: {action: 'onPausePress'},
    onResumePress: {action: 'onResumePress'},
    onTurnOffPress: {action: 'onTurnOffPress'},
  },
};

export const VacuumCleanerStory = (args: VacuumCleanerProps) => <VacuumCleaner {...args} />;
