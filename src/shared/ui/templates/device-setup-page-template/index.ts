export {DeviceSetupPageTemplate} from './device-setup-page-template';
