export {ActionPageTemplate, type ActionPageTemplateProps} from './action-page-template';
