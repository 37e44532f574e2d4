import {recordOf} from './record-of';

export type WendrakeSettings = {
  /** By the path, as the API description spells it, and the method in lower case. */
  paths: Record<string, Record<string, TemplateSettings>>;
  /** By the name of the scheme. */
  servers: Record<string, MockServerSettings>;
};

/** What the tool does to the requests of one operation. */
export type TemplateSettings = {
  enabled?: boolean;
  /** Counts only while the template is enabled. */
  enabledMock?: boolean;
  parameters?: TemplateParameter[];
};

export type TemplateParameter = {in: 'header' | 'path' | 'query'; name: string; value: string};

export type MockServerSettings = {domain?: string};

export const templateOf = ({paths}: WendrakeSettings, path: string, method: string) => paths[path]?.[method];

export const updateTemplate =
  (path: string, method: string, update: (template: TemplateSettings) => TemplateSettings) =>
  (settings: WendrakeSettings): WendrakeSettings => {
    const template = update(templateOf(settings, path, method) ?? {});
    return {
      ...settings,
      paths: {...settings.paths, [path]: {...settings.paths[path], [method]: template}},
    };
  };

export const updateMockServer =
  (scheme: string, update: (server?: MockServerSettings) => MockServerSettings) =>
  (settings: WendrakeSettings): WendrakeSettings => ({
    ...settings,
    servers: {...settings.servers, [scheme]: update(settings.servers[scheme])},
  });

/** What does not read as settings counts as none; the rest stays. */
export const readSettings = (kept: unknown): WendrakeSettings => {
  const {paths, servers} = recordOf(kept);
  return {
    paths: readEach(paths, ofPath => readEach(ofPath, readTemplate)),
    servers: readEach(servers, server => {
      const {domain} = recordOf(server);
      return typeof domain === 'string' ? {domain} : {};
    }),
  };
};

const readTemplate = (kept: unknown): TemplateSettings => {
  const {enabled, enabledMock, parameters} = recordOf(kept);
  return {
    enabled: enabled === true,
    enabledMock: enabledMock === true,
    parameters: Array.isArray(parameters) ? parameters.filter(isParameter) : [],
  };
};

const isParameter = (kept: unknown): kept is TemplateParameter => {
  const {in: place, name, value} = recordOf(kept);
  return /^(header|path|query)$/.test(String(place)) && [name, value].every(text => typeof text === 'string');
};

const readEach = <Value>(kept: unknown, read: (value: unknown) => Value): Record<string, Value> =>
  Object.fromEntries(Object.entries(recordOf(kept)).map(([key, value]) => [key, read(value)]));
