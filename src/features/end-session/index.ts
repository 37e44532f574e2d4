export {clearSessionData} from './clear-session-data';
