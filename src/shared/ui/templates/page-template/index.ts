export {PageBody} from './page-body';
export {PageEnd} from './page-end';
export {PageTemplate, type PageTemplateProps} from './page-template';
