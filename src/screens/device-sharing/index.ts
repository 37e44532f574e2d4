export {deviceSharingRoutes} from './routes';
