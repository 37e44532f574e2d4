export {FirmwareUpdateModal, type FirmwareUpdateModalProps} from './firmware-update-modal';
