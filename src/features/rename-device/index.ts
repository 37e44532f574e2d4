export {useRenameDevice} from './use-rename-device';
