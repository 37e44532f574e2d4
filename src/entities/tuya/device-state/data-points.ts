import {parseJson} from '@/shared/lib/json';
import {getPropAny} from '@/shared/lib/props';

/** A data point that a product has: its number on the wire, and its name. */
export type TuyaSchemaEntry = {
  id: number;
  code: string;
  property?: {type?: string; range?: string[]; unit?: string; min?: number; max?: number; step?: number};
};

export type TuyaDataPoint = {key: string; value: unknown};

/** Undefined when the text is no schema. */
export const parseSchema = (text: string) => {
  const entries = parseJson<TuyaSchemaEntry[]>(text);
  return Array.isArray(entries) ? entries : undefined;
};

/** The names by data-point id. */
export const codesOf = (schema: TuyaSchemaEntry[]): Record<string, string> =>
  Object.fromEntries(schema.map(({id, code}) => [id, code]));

export const flipSchema = (codes: Record<string, string>): Record<string, string> =>
  Object.fromEntries(Object.entries(codes).map(([id, code]) => [code, id]));

/** The values by name. What the schema does not know is left out. */
export const nameValues = (values: Record<string, unknown>, codes: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(values).flatMap(([id, value]) => {
      const code = getPropAny(codes, id);
      return typeof code === 'string' ? [[code, value]] : [];
    }),
  );

/** The data points that a device reports in one event. */
export const parseDataPoints = (text = ''): TuyaDataPoint[] =>
  Object.entries(parseJson<object>(text) ?? {}).map(([key, value]) => ({key, value}));
