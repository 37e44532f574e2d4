import {useState} from 'react';
import {openLink} from '@/shared/lib/links';
import {useIsOnTop} from '@/shared/lib/navigation';
import {WebView as Embedded, type WebViewProps} from '@/shared/platform/web-view';
import {StubTemplate, WebViewTemplate} from '@/shared/ui/templates';

const NEARLY_LOADED = 0.5;

/** A page of the web under a loading veil; one that fails stays failed until the screen is left. */
export const WebView = (props: WebViewProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(props.source ? 'loading' : 'failed');
  const isCovered = !useIsOnTop();
  if (state === 'failed') {
    return <StubTemplate title="Сервер не отвечает" subtitle="Попробуйте открыть страницу позже" />;
  }
  return (
    <WebViewTemplate isLoading={state === 'loading'}>
      <Embedded
        isCovered={isCovered}
        onProgress={part => part >= NEARLY_LOADED && setState('shown')}
        onFail={() => setState('failed')}
        onLink={openLink}
        {...props}
      />
    </WebViewTemplate>
  );
};
