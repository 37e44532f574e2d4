export {ConnectDeviceList} from './ui/connect-device-list';
export type {CatalogueItem, CatalogueSection} from './ui/connect-device-list/sections';
