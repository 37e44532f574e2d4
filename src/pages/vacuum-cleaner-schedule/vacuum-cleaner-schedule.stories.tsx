/*
 * Shows the cleaning schedule screen, which takes no props.
 */
import {VacuumCleanerSchedule} from './vacuum-cleaner-schedule';

export default {title: 'VacuumCleanerSchedule', component: VacuumCleanerSchedule};

export const VacuumCleanerScheduleStory = () => <VacuumCleanerSchedule />;
