import {useEffect, useEffectEvent, useRef} from 'react';
import type {WebView as Contract} from './types';

export type {WebViewProps} from './types';

/** A frame. It tells nothing of a failed load, so the address is asked once more beside it. */
export const WebView: Contract = ({source = {html: ''}, onProgress, onFail, onMessage}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = 'uri' in source ? source.uri : undefined;
  const fail = useEffectEvent(() => onFail?.());
  const hear = useEffectEvent(({source: from, data}: MessageEvent) => {
    if (from === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  useEffect(() => {
    let isShown = true;
    if (address) isReachable(address).then(isThere => isShown && !isThere && fail());
    return () => {
      isShown = false;
    };
  }, [address]);

  const page = 'html' in source ? {srcDoc: bridge + source.html, sandbox: 'allow-scripts'} : {src: address};
  return (
    <iframe
      ref={frame}
      title="Страница"
      {...page}
      onLoad={() => onProgress?.(1)}
      style={{flex: 1, minHeight: 0, border: 0, background: 'white'}}
    />
  );
};

const bridge = `<script>
  window.ReactNativeWebView = {postMessage: text => parent.postMessage(text, '*')};
</script>`;

// A page of another origin may hide its status; then it is enough that it answers.
const isReachable = async (address: string) => {
  try {
    return (await fetch(address).catch(() => fetch(address, {mode: 'no-cors'}))).status < 400;
  } catch {
    return false;
  }
};
