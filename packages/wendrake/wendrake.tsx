import {useLayoutEffect, useState} from 'react';
import type {WendrakeConfiguration} from './core/configuration';
import type {WendrakeApp} from './core/host';
import {redirectRequests} from './core/redirect-requests';
import {resolveRequest} from './core/resolve-request';
import {createWendrake, WendrakeContext} from './core/use-wendrake';
import {App} from './panel/app';

type Props = {app: WendrakeApp; configuration: WendrakeConfiguration};

/** The panel over the app, and what its settings do to the app's requests. */
export const Wendrake = ({app, configuration}: Props) => {
  const [tool] = useState(() => createWendrake(configuration, app));

  // Before the app's screens ask for anything.
  useLayoutEffect(
    () =>
      redirectRequests(app.httpClient, request =>
        resolveRequest(request, {
          configuration,
          settings: tool.$settings.getState(),
          environment: app.environments.$current.getState(),
        }),
      ),
    [app, configuration, tool],
  );

  return (
    <WendrakeContext value={tool}>
      <App />
    </WendrakeContext>
  );
};
