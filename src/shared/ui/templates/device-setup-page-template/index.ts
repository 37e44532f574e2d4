export {DeviceSetupPageTemplate, type DeviceSetupPageTemplateProps} from './device-setup-page-template';
