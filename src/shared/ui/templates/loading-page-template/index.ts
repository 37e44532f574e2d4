export {LoadingPageTemplate, type LoadingPageTemplateProps} from './loading-page-template';
