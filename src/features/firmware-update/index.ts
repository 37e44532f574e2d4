export {FirmwareUpdateModalConnector} from './firmware-update-modal-connector';
export {type FirmwareUpdateStatus, useFirmwareUpdate} from './status';
