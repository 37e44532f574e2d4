export {WebView} from './ui/web-view';
