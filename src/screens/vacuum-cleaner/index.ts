export {
  DeviceScheduleCreateScreen,
  DeviceScheduleDaySelectScreen,
  DeviceScheduleUpdateScreen,
} from './schedule';
export {VacuumCleanerNavigatorConnector} from './vacuum-cleaner-navigator';
