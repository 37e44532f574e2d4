export {
  DEVICES_WITH_HISTORY,
  DEVICES_WITHOUT_BROKER,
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
  signOfLifeMap,
  typeRouteMap,
  weightMeasurementStatusMap,
} from './columns';
export {type Family, families, isDeviceCategory, type TuyaCategory} from './families';
