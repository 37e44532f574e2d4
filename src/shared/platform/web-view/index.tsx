/*
 * Shows a web page in the native view and decides what becomes of each link that the view reports.
 * A link that is a page as it stands loads in place; others go through `open`, which tells
 * `onLink` or sends the page itself to an address. The back button is answered from `canGoBack`,
 * which the view's navigation events keep up to date. When the system ends the page's process
 * without a crash, the view is taken away and mounted anew once the app is in front.
 */
import {useEffect, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {WebView as Native} from 'react-native-webview';
import {backButton} from '../back-button';
import {foreground} from '../foreground';
import {inViewer} from './in-viewer';
import {linkTarget} from './link-target';
import type {WebView as Contract} from './types';

export type {WebViewProps} from './types';

export const WebView: Contract = ({source, isCovered = false, onProgress, onFail, onMessage, onLink}) => {
  const view = useRef<Native>(null);
  // A ref, since the back handler reads it at the time of the press and nothing drawn depends on
  // it.
  const canGoBack = useRef(false);
  const [isEnded, setIsEnded] = useState(false);

  useEffect(() => {
    if (!isEnded) return;
    const beginAnew = (isInFront: boolean) => isInFront && setIsEnded(false);
    // The app may be in front already when the end becomes known; then no change would come to
    // bring the page back.
    beginAnew(foreground.isInFront());
    return foreground.onChange(beginAnew);
  }, [isEnded]);

  useEffect(() => {
    if (isCovered) return;
    return backButton.onPress(() => {
      if (canGoBack.current) view.current?.goBack();
      // False passes the press on to whoever handles the button next.
      return canGoBack.current;
    });
  }, [isCovered]);

  const open = (address: string) => {
    const {app, page} = linkTarget(address);
    // JSON.stringify quotes and escapes the address, so that it stays one string within the
    // script.
    const showPage = () => view.current?.injectJavaScript(`location.href = ${JSON.stringify(page)}`);
    if (app) onLink?.({link: app, fallback: page ? showPage : undefined});
    else if (page) showPage();
  };

  // An intent link fails this even if it has a page to show: that page is another address, which
  // `open` has to load.
  const isPage = (address: string) => linkTarget(address).page === address;

  const follow = (address: string) => {
    if (isPage(address)) return true;
    open(address);
    return false;
  };

  /** Nobody would see a new window: the page itself follows the link, unless it is the app's own, to which no way leads back. */
  const openWindow = (address: string) => {
    if (source && 'html' in source && isPage(address)) onLink?.({link: address});
    else open(address);
  };

  /** Android takes a page's memory while the app is away. What is left of it would stay white. */
  const end = () => {
    // The new view starts without a history, so the old answer must not hold the back button.
    canGoBack.current = false;
    setIsEnded(true);
  };

  if (isEnded) return null;
  return (
    <Native
      ref={view}
      source={Platform.OS === 'android' ? inViewer(source) : source}
      originWhitelist={['*']}
      downloadingMessage="Файл загружается"
      lackPermissionToDownloadMessage="Чтобы загрузить файл, разрешите доступ к памяти телефона"
      onShouldStartLoadWithRequest={({url}) => follow(url)}
      onOpenWindow={({nativeEvent}) => openWindow(nativeEvent.targetUrl)}
      onNavigationStateChange={state => {
        canGoBack.current = state.canGoBack;
      }}
      onLoadProgress={({nativeEvent}) => onProgress?.(nativeEvent.progress)}
      onError={onFail}
      onHttpError={onFail}
      onRenderProcessGone={({nativeEvent}) => (nativeEvent.didCrash ? onFail?.() : end())}
      onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
    />
  );
};
