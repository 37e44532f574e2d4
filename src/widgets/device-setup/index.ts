export {SetupInstructions, type SetupInstructionsProps} from './setup-instructions';
export {ConnectingPage, SearchingPage} from './waiting-pages';
