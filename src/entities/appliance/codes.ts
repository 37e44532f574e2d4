import {useMemo} from 'react';
import {useDevicesParameters} from '@/entities/catalogue';
import type {CatalogueParameter} from '@/shared/api';

/** The numbers by which the appliances of a family call their states, programs and the like. */
type CodeTable<Name extends string> = {
  /** As the catalogue calls them all together. */
  valueName: string;
  /** Of two names that share a number, the first is meant. */
  codes: Record<Name, number>;
  /** What the catalogue puts before each name. */
  prefix: string;
  /** The names that the catalogue has other words for, by those words. `as const` shows the compiler misspelt ones. */
  meanings?: Record<string, NoInfer<Name>>;
};

export type Codes<Name extends string> = Record<Name, number>;

/** The codes of one model: the family's, and what the catalogue says otherwise. */
export const createCodes = <Name extends string>(
  {valueName, codes, prefix, meanings}: CodeTable<Name>,
  parameters: CatalogueParameter[] | null,
): Codes<Name> => {
  const words = new Map(Object.entries<string>(meanings ?? {}));
  for (const name of Object.keys(codes)) words.set(`${prefix}${name}`, name);
  const own = (parameters ?? []).filter(parameter => parameter.valueName === valueName);
  return {
    ...codes,
    ...Object.fromEntries(
      own.map(({valueMeaning, value}) => [words.get(valueMeaning) ?? valueMeaning, value]),
    ),
  };
};

/** Undefined for a code that no name has, and when there is none. */
export const nameOfCode = <Name extends string>(codes: Codes<Name>, code?: number) =>
  (Object.keys(codes) as Name[]).find(name => codes[name] === code);

export const useCodes = <Name extends string>(table: CodeTable<Name>, model: string) => {
  const {parameters} = useDevicesParameters({hardwareDeviceName: model});
  return useMemo(() => createCodes(table, parameters), [table, parameters]);
};
