import {type DescribedParameter, type InlineParameter, isReferenceObject} from './configuration';
import type {TemplateParameter, TemplateSettings} from './settings';

type Place = TemplateParameter['in'];
type Update = (template: TemplateSettings) => TemplateSettings;

export const switchInterceptor =
  (enabled: boolean): Update =>
  template => ({...template, enabled});

/** A mock server is asked only for what is intercepted. */
export const switchMock =
  (enabledMock: boolean): Update =>
  template => ({...template, enabledMock, ...(enabledMock && {enabled: true})});

export const changeValue =
  (place: Place, name: string, value: string): Update =>
  template => {
    const {parameters = []} = template;
    const at = indexOf(parameters, place, name);
    if (at < 0) return addParameter(place, name, value)(template);
    return {
      ...template,
      parameters: parameters.map((parameter, index) => (index === at ? {...parameter, value} : parameter)),
    };
  };

export const deleteParameter =
  (place: Place, name: string): Update =>
  template => {
    const {parameters = []} = template;
    const at = indexOf(parameters, place, name);
    return {...template, parameters: parameters.filter((_, index) => index !== at)};
  };

export const addParameter =
  (place: Place, name: string, value: string): Update =>
  template => ({...template, parameters: [...(template.parameters ?? []), {in: place, name, value}]});

export type ParameterEntry = InlineParameter & {
  value?: string;
  /** Added by the tester; the API description does not know it. */
  custom?: boolean;
};

/** The parameters of the description, then those added by the tester. Of several alike only the first counts. */
export const unionParameters = (
  described: DescribedParameter[] = [],
  parameters: TemplateParameter[] = [],
): ParameterEntry[] => {
  const entries = new Map<string, ParameterEntry>();
  for (const parameter of described) {
    if (isReferenceObject(parameter)) continue;
    const {value} = parameters.find(isLike(parameter.in, parameter.name)) ?? {};
    entries.set(keyOf(parameter), {...parameter, value});
  }
  for (const parameter of parameters) {
    if (!entries.has(keyOf(parameter))) entries.set(keyOf(parameter), {...parameter, custom: true});
  }
  return [...entries.values()];
};

const keyOf = ({in: place, name}: {in: string; name: string}) => `${place} ${name}`;

const isLike = (place: string, name: string) => (parameter: TemplateParameter) =>
  parameter.in === place && parameter.name === name;

const indexOf = (parameters: TemplateParameter[], place: Place, name: string) =>
  parameters.findIndex(isLike(place, name));
