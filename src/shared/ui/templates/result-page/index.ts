export {type ButtonsByCallback, CallbackButtons, type Callbacks} from './callback-buttons';
export {resultPage} from './result-page';
