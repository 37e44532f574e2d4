/*
 * Presents the schedule list in Storybook without any props.
 */
import {DeviceScheduleList} from './device-schedule-list';

export default {title: 'pages/DeviceScheduleList', component: DeviceScheduleList};

export const DeviceScheduleListStory = () => <DeviceScheduleList />;
