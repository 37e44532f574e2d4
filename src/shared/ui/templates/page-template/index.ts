export {PageTemplate, type PageTemplateProps} from './page-template';
