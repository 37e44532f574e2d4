/**
 * Names the routes of the settings stack and what each must be opened with. Undefined marks a
 * route without parameters of its own, since the stack supplies the device's id and category.
 */
export type DeviceSettingsRoutes = {
  deviceSettingsHome: undefined;
  deviceRename: undefined;
  deviceRenameSuccess: undefined;
  deviceRoomUpdate: undefined;
  deviceHistory: undefined;
  deviceDocumentation: undefined;
  deviceFirmwareUpdate: undefined;
  deviceScheduleCreate: undefined;
  deviceScheduleDaySelect: undefined;
  deviceScheduleList: undefined;
  deviceScheduleUpdate: {taskId: string};
  deviceResetFilter: undefined;
  deviceFilterReplaceReminder: undefined;
  deviceCleanTimeReminder: undefined;
  deviceStartTimer: undefined;
  deviceStopTimer: undefined;
  deviceLight: undefined;
};
