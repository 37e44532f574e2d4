import {parseJson} from '@/shared/lib/json';
import {getPropAny} from '@/shared/lib/props';
import {list, number, plain, record, recordOf, type Shape, type Shaped, text} from '@/shared/lib/shape';
import type {TuyaDeviceBean} from '@/shared/platform/tuya';

const textOrNumber: Shape<string | number> = value => text(value) ?? number(value);

/** A data point that a product has: its number on the wire, and its name. */
const schemaEntry = record(
  {id: number, code: text},
  {
    property: record(
      {},
      {type: text, range: list(textOrNumber), unit: text, min: number, max: number, step: number},
    ),
  },
);

export type TuyaSchemaEntry = Shaped<typeof schemaEntry>;

export type TuyaDataPoint = {key: string; value: unknown};

/** Null when the text is no schema. */
export const parseSchema = (text: string): TuyaSchemaEntry[] | null =>
  list(schemaEntry)(parseJson(text)) ?? null;

/** The codes by data-point id. */
export const parseDeviceSchema = (text: string): Record<string, string> | null => {
  const schema = parseSchema(text);
  return schema && Object.fromEntries(schema.map(({id, code}) => [id, code]));
};

export const flipSchema = (codes: Record<string, string>): Record<string, string> =>
  Object.fromEntries(Object.entries(codes).map(([id, code]) => [code, id]));

/** The values by code. What the schema does not know is left out. */
export const mapDeviceState = ({schema, dps}: Pick<TuyaDeviceBean, 'schema' | 'dps'>) => {
  const codes = parseDeviceSchema(schema);
  return codes && rename(dps ?? {}, codes);
};

/** The same values under other names; those without one are left out. */
export const rename = (values: object, names: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => {
      const other = getPropAny(names, name);
      return typeof other === 'string' ? [[other, value]] : [];
    }),
  );

/** The data points that a device reports in one event: none when the text can not be read. */
export const parseDataPoints = (text = ''): TuyaDataPoint[] =>
  Object.entries(recordOf(plain)(parseJson(text)) ?? {}).map(([key, value]) => ({key, value}));

/**
 * What a data point may be set to, by code, for those that have a list of values. For callers of their own: the app's pages
 * know the values.
 */
export const parseDeviceSchemaValues = (text: string): Record<string, (string | number)[]> | null => {
  const schema = parseSchema(text);
  if (!schema?.every(({property}) => property)) return null;
  const lists = schema.map(({code, property = {}}): [string, (string | number)[] | undefined] => [
    code,
    property.range ?? (code === 'dust_collection_num' ? steps(property) : undefined),
  ]);
  return Object.fromEntries(
    lists.filter((entry): entry is [string, (string | number)[]] => entry[1] !== undefined),
  );
};

function steps({type, min = 0, max = 0, step = 0}: NonNullable<TuyaSchemaEntry['property']>) {
  if (type !== 'value' || step <= 0 || min > max) return [];
  return Array.from({length: Math.floor((max - min) / step) + 1}, (_, index) => min + index * step);
}
