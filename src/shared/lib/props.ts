type Source = object | null | undefined;
type Reader<T> = {
  (record: Source, key: string): T | undefined;
  (record: Source, key: string, otherwise: T): T;
};

/** The value under the record's own key, whatever it is. */
export const getPropAny = (record: Source, key: string): unknown =>
  record && Object.hasOwn(record, key) ? (record as Record<string, unknown>)[key] : undefined;

// Appliances write the same fact as a number, a flag or a text: each reader takes all three.

export const getPropNumber = reader(value => {
  const number = value === '' ? Number.NaN : Number(value);
  return Number.isNaN(number) ? undefined : number;
});

export const getPropBoolean = reader(value =>
  typeof value === 'string' ? !['', '0', 'false'].includes(value) : Boolean(value),
);

export const getPropString = reader(String);

function reader<T>(read: (value: string | number | boolean) => T | undefined): Reader<T> {
  return (record: Source, key: string, otherwise?: T) => {
    const value = getPropAny(record, key);
    const isPlain = typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean';
    return ((isPlain ? read(value) : undefined) ?? otherwise) as T;
  };
}
