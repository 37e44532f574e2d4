export {
  DEVICES_WITH_HISTORY,
  deviceDocumentationMap,
  deviceFirmwareMap,
  deviceHistoryMap,
  deviceNameMap,
  deviceNameSuccessMap,
  deviceRoomMap,
  deviceSettingsMap,
  GATEWAY_AVAILABLE_DEVISES,
  mapDeviceTypeToCategoryName,
  mapDeviceTypeToIcon,
  typeRouteMap,
  weightMeasurementStatusMap,
} from './columns';
export {families, isDeviceCategory, type TuyaCategory} from './families';
