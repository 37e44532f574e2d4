import {type PropsWithChildren, type ReactNode, useEffect, useState} from 'react';
import type {WendrakeConfiguration} from './core/configuration';
import type {WendrakeApp} from './core/host';
import {readKept} from './core/read-kept';
import {readToolLink} from './link';

const KEY = '@wendrake/enabled';

type Props = PropsWithChildren<{app: WendrakeApp; configure: () => Promise<WendrakeConfiguration>}>;

/**
 * Stands around all that the app draws. A link to "wendrake/open" lays the tool over the app, one to "wendrake/close"
 * takes it away again. The tool and its configuration load when they are first needed.
 */
export const WendrakeWrapper = ({app, configure, children}: Props) => {
  const [isEnabled, setEnabled] = useState(() => readKept(app.keyValue, KEY).enabled === true);
  const [tool, setTool] = useState<ReactNode>(null);
  // An app that starts with the tool open waits for it: its first requests pass the tool too.
  const [isReady, setReady] = useState(!isEnabled);

  useEffect(() => {
    const follow = (link: string | null) => {
      const enabled = readToolLink(link ?? '');
      if (enabled === undefined) return;
      app.keyValue.set(KEY, JSON.stringify({enabled}));
      setEnabled(enabled);
    };
    app.links.first().then(follow, () => undefined); // unread: the app opens as usual
    return app.links.onLink(follow);
  }, [app]);

  useEffect(() => {
    if (!isEnabled) return;
    let isWanted = true;
    Promise.all([import('./wendrake'), configure()]).then(
      ([{Wendrake}, configuration]) => {
        if (isWanted) setTool(<Wendrake app={app} configuration={configuration} />);
        setReady(true);
      },
      () => setReady(true), // a browser out of reach of its server: the app goes on without the tool
    );
    return () => {
      isWanted = false;
      setTool(null);
    };
  }, [isEnabled, app, configure]);

  return (
    <>
      {isReady && children}
      {tool}
    </>
  );
};
