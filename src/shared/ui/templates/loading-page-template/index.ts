export {LoadingPageTemplate} from './loading-page-template';
