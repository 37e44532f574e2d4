import type {CataloguePreset} from '@/shared/api';

/** A value that the first command of a preset sets. */
export const presetValue = ({command}: CataloguePreset, wanted: string) =>
  command?.[0]?.values?.find(({name}) => name === wanted)?.value;
