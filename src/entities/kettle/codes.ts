/*
 * Holds the numbers by which a kettle names its states, programs and palettes, and lets the
 * catalogue of a model replace them. The value name and prefix of a table go into the lookup with
 * its numbers. The types of the names are derived from the tables, so a name added there widens
 * them too.
 */
import {type Codes, useCodes} from '@/entities/appliance';

const states = {
  valueName: 'state',
  prefix: 'STATE_',
  codes: {
    STANDBY: 0,
    FIRMWARE_UPDATE: 1,
    PROGRAM_EXECUTING: 2,
    EMPTY: 3,
    NOT_BASE: 4,
    PAIRING: 5,
    USER_CONTROL: 6,
    ERROR: 255,
  },
};

const programs = {
  valueName: 'program',
  prefix: 'PROGRAM_',
  codes: {BOIL: 0, HEAT: 1, BOIL_AND_HEAT: 2, LIGHT: 3, DISCO: 4},
};

const palettes = {
  valueName: 'paletteID',
  prefix: 'PALETTE_',
  codes: {BOIL_LIGHT: 0, NIGHT_LIGHT: 1, DISCO: 200},
};

export type KettleState = keyof typeof states.codes;
export type KettleProgram = keyof typeof programs.codes;

export type KettleCodes = {
  kettleStateMap: Codes<KettleState>;
  kettleProgramMap: Codes<KettleProgram>;
  kettlePaletteIDMap: Codes<keyof typeof palettes.codes>;
};

/**
 * The bare tables need no hook, so code outside a component can use them.
 */
export const KETTLE_CODES_DEFAULT: KettleCodes = {
  kettleStateMap: states.codes,
  kettleProgramMap: programs.codes,
  kettlePaletteIDMap: palettes.codes,
};

/** The codes of one model: those above, unless the catalogue gives others. */
export const useKettleParameters = ({model}: {model: string}): KettleCodes => ({
  kettleStateMap: useCodes(states, model),
  kettleProgramMap: useCodes(programs, model),
  kettlePaletteIDMap: useCodes(palettes, model),
});
