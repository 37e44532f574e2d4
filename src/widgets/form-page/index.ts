export {DeviceNamePage, type DeviceNamePageProps} from './device-name-page';
export {FormPage, type FormPageProps} from './form-page';
