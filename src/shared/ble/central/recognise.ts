import type {Advertisement} from '@/shared/platform/bluetooth';

/** The model codes that do not stand anywhere in a name, but behind a first digit. */
const specificModels = ['8860Z'];

/** What an advertised name must match, a pattern a model code. Codes are patterns themselves. */
export const createDeviceModelRegexp = (models: string[]) =>
  models.map(model => (specificModels.includes(model) ? new RegExp(`^[01]${model}`) : toPattern(model)));

/** Any peripheral will do when no model is asked for. */
export const isOfModels = (patterns: RegExp[], name = '') =>
  patterns.length === 0 || patterns.some(pattern => pattern.test(name));

export type Wanted = {macAddress: string; model: string};

const MAC_ADDRESS = /^([\da-f]{2}:){5}[\da-f]{2}$/i;

/**
 * How sure it is that a peripheral is the wanted appliance. The name decides only where the addresses can't: an iPhone
 * may hide the peripheral's, and may have registered the appliance by an identifier of its own. Else the neighbour's
 * kettle of the same model would do.
 */
export const recognise = (
  {macAddress, model}: Wanted,
  {id, name = ''}: Advertisement,
  address: string | null,
): 'exact' | 'byName' | null => {
  if (id === macAddress || address?.toUpperCase() === macAddress.toUpperCase()) return 'exact';
  const isAnother = address !== null && MAC_ADDRESS.test(macAddress);
  return !isAnother && model !== '' && toPattern(model).test(name) ? 'byName' : null;
};

// The catalogue's codes come from outside: one that is no pattern stands for itself.
function toPattern(model: string) {
  try {
    return new RegExp(model);
  } catch {
    return new RegExp(model.replace(/[^\w]/g, '\\$&'));
  }
}
