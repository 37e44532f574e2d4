import type {StopTimerProps} from '@/widgets/form-page';
import {AirCleanerStopTimer} from './air-cleaner-stop-timer';

export default {
  title: 'AirCleanerSchedule',
  component: AirCleanerStopTimer,
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const AirCleanerScheduleStory = (args: StopTimerProps) => <AirCleanerStopTimer {...args} />;
