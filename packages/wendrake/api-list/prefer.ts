import type {Responses} from '../core/configuration';

/** The header that asks the mock server for one of its answers, as in "example=example-1,code=200". */
export const PREFER = 'Prefer';

type Choice = {example?: string; code?: string};

export const parseQueryString = (text: string): Record<string, string | undefined> =>
  Object.fromEntries(
    text
      .replaceAll(' ', '')
      .split(',')
      .map(piece => piece.split('='))
      .map(([key, value]) => [key, value]),
  );

export const createQueryString = (record: Record<string, string | undefined>) =>
  Object.entries(record)
    .filter(([, value]) => value)
    .map(([key, value]) => `${key}=${value}`)
    .join(',');

export const isResponseObject = (value: unknown): value is {content: object} =>
  typeof value === 'object' && value !== null && 'content' in value && Boolean(value.content);

/** The names of the examples that the description has for a status, under its first media type. */
export const getExamples = (responses: Responses, code?: string): string[] => {
  const response = code && Object.hasOwn(responses, code) ? responses[code] : undefined;
  if (!isResponseObject(response)) return [];
  const [media] = Object.values(response.content) as {examples?: object}[];
  return Object.keys(media?.examples ?? {});
};

/** The header's value after a press. An example that the status does not have is given up. */
export const choose = (responses: Responses, {example, code}: Choice) => {
  const isThere = example && getExamples(responses, code).includes(example);
  return createQueryString({example: isThere ? example : undefined, code});
};
