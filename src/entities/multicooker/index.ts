export {type MulticookerStatus, statusHeaderMap, wiFiStatusMap} from './states';
