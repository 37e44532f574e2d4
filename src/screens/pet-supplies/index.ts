export {PetSuppliesNavigatorConnector} from './pet-supplies-navigator';
export {DeviceCleanTimeReminderScreen, DeviceFilterReplaceReminderScreen} from './reminders';
