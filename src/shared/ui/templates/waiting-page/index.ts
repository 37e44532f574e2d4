export {waitingPage} from './waiting-page';
