import type {ComponentType} from 'react';

export type WebViewProps = {
  /** An address, or a page that the app carries itself. Without one nothing is loaded. */
  source?: {uri: string} | {html: string};
  /** How much of the page has loaded, 0 to 1. */
  onProgress?(part: number): void;
  /** The page could not be loaded, or its address answered with an error status. */
  onFail?(): void;
  /** What the page posts with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?(text: string): void;
};

/** A web page inside a screen, as large as its place. Pages of every origin open in it, none in the system's browser. */
export type WebView = ComponentType<WebViewProps>;
