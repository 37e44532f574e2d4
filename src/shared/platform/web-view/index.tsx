import {Platform} from 'react-native';
import {WebView as Native} from 'react-native-webview';
import {inViewer} from './in-viewer';
import type {WebView as Contract} from './types';

export type {WebViewProps} from './types';

export const WebView: Contract = ({source, onProgress, onFail, onMessage}) => (
  <Native
    source={Platform.OS === 'android' ? inViewer(source) : source}
    originWhitelist={['*']}
    onLoadProgress={({nativeEvent}) => onProgress?.(nativeEvent.progress)}
    onError={onFail}
    onHttpError={onFail}
    onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
  />
);
