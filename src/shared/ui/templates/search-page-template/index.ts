export {SearchPageTemplate} from './search-page-template';
