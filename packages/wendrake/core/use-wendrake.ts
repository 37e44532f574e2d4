import {createEvent, createStore} from 'effector';
import {useUnit} from 'effector-react';
import {createContext, useContext} from 'react';
import type {WendrakeConfiguration, WendrakeScheme} from './configuration';
import type {WendrakeApp} from './host';
import {readKept} from './read-kept';
import {
  type MockServerSettings,
  readSettings,
  type TemplateSettings,
  templateOf,
  updateMockServer,
  updateTemplate,
  type WendrakeSettings,
} from './settings';

const KEY = '@wendrake/settings-v2';

export type WendrakeTool = {
  getSchemas(): WendrakeScheme[];
  getSettings(path: string, method: string): TemplateSettings | undefined;
  updateTemplateSettings(
    path: string,
    method: string,
    update: (template: TemplateSettings) => TemplateSettings,
  ): void;
  updateMockServerSettings(scheme: string, update: (server?: MockServerSettings) => MockServerSettings): void;
};

/** The tool's state, from what the phone keeps. Each change is kept at once. */
export const createWendrake = (configuration: WendrakeConfiguration, app: WendrakeApp) => {
  const change = createEvent<(settings: WendrakeSettings) => WendrakeSettings>();
  const $settings = createStore(readSettings(readKept(app.keyValue, KEY))).on(change, (settings, update) =>
    update(settings),
  );
  $settings.updates.watch(settings => app.keyValue.set(KEY, JSON.stringify(settings)));
  const wendrake: WendrakeTool = {
    getSchemas: () => configuration.schemes,
    getSettings: (path, method) => templateOf($settings.getState(), path, method),
    updateTemplateSettings: (path, method, update) => void change(updateTemplate(path, method, update)),
    updateMockServerSettings: (scheme, update) => void change(updateMockServer(scheme, update)),
  };
  return {wendrake, $settings, configuration, app};
};

export const WendrakeContext = createContext<ReturnType<typeof createWendrake> | null>(null);

export const useWendrake = () => {
  const tool = useContext(WendrakeContext);
  if (!tool) throw new Error('Only the tool itself is drawn with its settings');
  const {names, $current, choose} = tool.app.environments;
  const [settings, environment] = useUnit([tool.$settings, $current]);
  return {
    wendrake: tool.wendrake,
    settings,
    environment,
    environments: names,
    setEnvironment: choose,
    alert: tool.app.alert,
  };
};
