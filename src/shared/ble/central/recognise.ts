import type {Advertisement} from '@/shared/platform/bluetooth';

/** The one scale that also measures what a body consists of. */
export const BODY_COMPOSITION_SCALE = '8860Z';

/**
 * What an advertised name must match, a pattern a model code. Codes are patterns themselves, and may stand anywhere in the
 * name; the scale puts one digit before its own.
 */
export const createDeviceModelRegexp = (models: string[]) =>
  models.map(model => (model === BODY_COMPOSITION_SCALE ? new RegExp(`^[01]${model}`) : toPattern(model)));

/** Any peripheral will do when no model is asked for. */
export const isOfModels = (patterns: RegExp[], name = '') =>
  patterns.length === 0 || patterns.some(pattern => pattern.test(name));

export type Wanted = {macAddress: string; model: string};

const MAC_ADDRESS = /^([\da-f]{2}:){5}[\da-f]{2}$/i;

/**
 * How sure it is that a peripheral is the wanted appliance. The name decides only where the addresses can't: an iPhone
 * may hide the peripheral's, and may have registered the appliance by an identifier of its own. Where both addresses are
 * known, a kettle of the same model next door must not do.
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
