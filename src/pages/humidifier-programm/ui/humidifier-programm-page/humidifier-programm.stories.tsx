/*
 * Shows the program page in Storybook with programs known by number, sprayMode '1' being matched
 * against their ids, and logs each choice as an action.
 */
import {HumidifierProgramm, type HumidifierProgrammProps} from './humidifier-programm';

export default {
  title: 'HumidifierProgramm',
  component: HumidifierProgramm,
  args: {isLoading: false, isNeedTransformCommand: false, sprayMode: '1'},
  argTypes: {onChangeProgrammMode: {action: 'onChangeProgrammMode'}},
};

export const VacuumCleanerStory = (args: HumidifierProgrammProps) => <HumidifierProgramm {...args} />;
