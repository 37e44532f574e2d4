export {WebViewTemplate} from './web-view-template';
