export {FirmwareUpdateModal} from './firmware-update-modal';
