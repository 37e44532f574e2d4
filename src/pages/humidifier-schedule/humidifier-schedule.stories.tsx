/*
 * Shows the schedule page in Storybook; it needs no args.
 */
import {HumidifierSchedule} from './humidifier-schedule';

export default {title: 'HumidifierSchedule', component: HumidifierSchedule};

export const HumidifierScheduleStory = () => <HumidifierSchedule />;
