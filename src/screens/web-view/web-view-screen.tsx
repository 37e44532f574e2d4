import {WebView} from '@/pages/web-view';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {WebViewRouteParams} from '@/shared/routes';
import {useHeaderTitle} from '@/shared/ui/stack';

export const WebViewScreen = ({url, title = '', analytics}: WebViewRouteParams) => {
  useHeaderTitle(title);
  useTrackScreenView(analytics);
  return <WebView source={getWebViewFileLink(url)} />;
};

/** A link from outside may name any scheme; only pages of the web are shown. */
export const getWebViewFileLink = (link = '') => (/^https?:\/\//i.test(link) ? {uri: link} : undefined);
