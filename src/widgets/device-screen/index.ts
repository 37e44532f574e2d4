export {deviceScreen} from './device-screen';
