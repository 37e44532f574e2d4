export {type ButtonsByCallback, CallbackButtons} from './callback-buttons';
export {resultPage} from './result-page';
