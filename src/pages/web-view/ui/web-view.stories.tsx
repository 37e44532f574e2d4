/*
 * Feeds the page inline HTML, so no address is needed.
 */
import {WebView} from './web-view';

export default {title: 'pages/WebView', component: WebView};

export const WebViewStory = () => <WebView source={{html: '<h1>Страница</h1>'}} />;
