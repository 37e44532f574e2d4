export {
  deviceDocumentationMap,
  deviceFirmwareMap,
  deviceHistoryMap,
  deviceNameMap,
  deviceNameSuccessMap,
  deviceRoomMap,
  deviceSettingsMap,
  mapDeviceTypeToCategoryName,
  mapDeviceTypeToIcon,
  typeRouteMap,
} from './columns';
export {type DeviceCategory, isDeviceCategory} from './families';
