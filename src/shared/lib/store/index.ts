export {createAppStore, createRecordStore} from './create-store';
export {$sessionNumber, resetSessionDomainStores, sessionDomain, thisSession} from './session';
