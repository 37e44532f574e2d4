export {clearSessionData} from './clear-session-data';
export {useSignOut} from './use-sign-out';
