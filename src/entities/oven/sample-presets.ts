/*
 * Builds ready-made oven presets from a short table, without the catalogue. Each row's place
 * becomes its `id` and, as text, its `presetNameId`, so moving or inserting a row renumbers those
 * after it.
 */
import type {OvenPreset} from './presets';

/**
 * Leaves the grill setting open, which the grilled chicken needs; `allLocked` closes that too.
 */
const locked = {
  unavailableTemperatureSetting: true,
  unavailableTimeSetting: true,
  unavailableHeatTypeSetting: true,
};
const allLocked = {...locked, unavailableGrillSetting: true};

type Sample = [
  name: string,
  temperature: number,
  hours: number,
  minutes: number,
  flags?: Partial<OvenPreset>,
];

/**
 * The first row has id 0 and no flags, so nothing in it is locked. Flags are spread last and would
 * win over the common values.
 */
const samples: Sample[] = [
  ['Мультиповар', 150, 0, 30],
  ['Запекание мяса', 200, 1, 10, allLocked],
  ['Запекание рыбы', 190, 0, 45, allLocked],
  ['Запекание птицы', 200, 0, 55, allLocked],
  ['Запекание овощей', 190, 0, 45, allLocked],
  ['Томление', 190, 3, 0, allLocked],
  ['Хлеб белый', 140, 1, 30, allLocked],
  ['Хлеб ржаной', 130, 1, 50, allLocked],
  ['Омлет', 120, 0, 30, allLocked],
  ['Запекание в горшочках', 210, 0, 40, {...allLocked, defaultConvection: true}],
  ['Жаркое', 230, 1, 10, allLocked],
  ['Буженина', 230, 1, 50, {...allLocked, defaultConvection: true}],
  [
    'Курица-гриль',
    220,
    1,
    10,
    {...locked, defaultGrill: true, defaultConvection: true, unavailableDelayedStart: true},
  ],
  ['Французский багет', 230, 0, 20, allLocked],
  ['Чиабатта', 210, 0, 40, allLocked],
  ['Чизкейк', 190, 0, 40, allLocked],
];

/** What the stories cook. */
export const mockOvenPresets: OvenPreset[] = samples.map(
  ([name, temperature, hours, minutes, flags], id) => ({
    ...{id, name, temperature, hours, minutes, presetNameId: String(id), isHidden: false},
    ...flags,
  }),
);
