export {createPoller} from './poller';
export {useFocusPoll} from './use-focus-poll';
