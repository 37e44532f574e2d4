export {WebViewTemplate, type WebViewTemplateProps} from './web-view-template';
