export {createAppStore, createRecordStore} from './create-store';
export {$sessionNumber, resetSessionDomainStores, sessionDomain} from './session';
