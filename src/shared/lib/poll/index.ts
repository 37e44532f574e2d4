export {useFocusPoll} from './use-focus-poll';
