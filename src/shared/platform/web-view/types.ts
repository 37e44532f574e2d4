import type {ComponentType} from 'react';

export type WebViewProps = {
  /** An address, or a page that the app carries itself. Without one nothing is loaded. */
  source?: {uri: string} | {html: string};
  /** How much of the page has loaded, 0 to 1. */
  onProgress?(part: number): void;
  /** The page could not be loaded, or its address answered with an error status. */
  onFail?(): void;
  /** Another page of the app lies over it, and the phone's back button is for that one. */
  isCovered?: boolean;
  /** What the page posts with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?(text: string): void;
  /**
   * A link of the page leads to another app, as `mailto:` does, or from a page that the app carries into a new window.
   * `fallback` shows the page that stands in for a missing app. A browser follows such links by itself.
   */
  onLink?(opening: {link: string; fallback?: () => void}): void;
};

/**
 * A web page inside a screen, as large as its place. Pages of every origin open in it, none in the system's browser. The
 * phone's back button first goes back within it.
 */
export type WebView = ComponentType<WebViewProps>;
