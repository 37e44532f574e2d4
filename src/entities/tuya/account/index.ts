export {useSyncTuyaAccountWithUid} from './use-sync-tuya-account';
