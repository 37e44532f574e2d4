import type {PropsWithChildren} from 'react';
import {$environmentStore, environments, updateEnvironment} from '@/entities/environment';
import {type WendrakeApp, WendrakeWrapper} from '@/packages/wendrake';
import {httpClient} from '@/shared/api/http-client';
import {config} from '@/shared/config';
import {alert} from '@/shared/platform/alert';
import {keyValue} from '@/shared/platform/key-value';
import {links} from '@/shared/platform/links';

/** The app, and over it the developer tool in builds that are not for the store. */
export const EnvironmentConnector = ({children}: PropsWithChildren) =>
  config.appVariant === 'EXTERNAL' ? (
    children
  ) : (
    <WendrakeWrapper app={app} configure={configure}>
      {children}
    </WendrakeWrapper>
  );

const app: WendrakeApp = {
  get httpClient() {
    return httpClient;
  },
  environments: {
    names: environments,
    $current: $environmentStore.map(({environment}) => environment),
    choose: name => updateEnvironment(environments.find(known => known === name) ?? 'prod'),
  },
  keyValue,
  links,
  alert,
};

const configure = async () => (await import('./configuration')).configuration;
