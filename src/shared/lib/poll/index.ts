export {type Clock, createPoller, realClock} from './poller';
export {useFocusPoll} from './use-focus-poll';
