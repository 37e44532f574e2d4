export {SetupInstructions} from './setup-instructions';
export {ConnectingPage, SearchingPage} from './waiting-pages';
