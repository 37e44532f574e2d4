export {deviceManagementRoutes} from './routes';
