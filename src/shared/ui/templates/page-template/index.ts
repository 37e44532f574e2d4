export {PageBody} from './page-body';
export {PageTemplate, type PageTemplateProps} from './page-template';
