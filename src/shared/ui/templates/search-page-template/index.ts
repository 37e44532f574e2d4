export {SearchPageTemplate, type SearchPageTemplateProps} from './search-page-template';
