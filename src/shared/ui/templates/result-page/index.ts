export {resultPage} from './result-page';
