export {createAppStore, createRecordStore} from './create-store';
export {resetSessionDomainStores, sessionDomain} from './session';
