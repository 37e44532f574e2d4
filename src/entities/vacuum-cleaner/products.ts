/*
 * Holds, as plain data, how robots of different products name the same things. A product id leads
 * to a `Product`, whose `dp` turns the app's keys into that robot's codes, and whose other tables
 * turn the robot's values into statuses, words and icons. Several ids share one table, so a change
 * to it reaches all of them. The tables are built once, when the module loads.
 */
import type {IconName} from '@/shared/ui/icons';

export type VacuumCleanerStatus = 'READY' | 'INPROGRESS' | 'PAUSED' | 'NOT_AVAILABLE' | 'unknown';

/**
 * Titles and icons are kept apart below because the same word goes with different icons for
 * suction and for water.
 */
type Label = {title: string; icon: IconName};
/** By value. */
export type Labels = Partial<Record<string, Label>>;

const off: Pick<Label, 'title'> = {title: 'Выключено'};
const weak = {title: 'Слабая'};
const middle = {title: 'Средняя'};
const strong = {title: 'Высокая'};

/**
 * `satisfies` checks the entries but keeps the exact keys. Typed as `Labels`, `flows.low` might be
 * undefined and couldn't be relied on in the tables below.
 */
const flows = {
  low: {...weak, icon: 'IconWaterdropsMin'},
  middle: {...middle, icon: 'IconWaterdropsMedium'},
  high: {...strong, icon: 'IconWaterdropsMax'},
} satisfies Labels;

/** From what a robot says that it is doing to the page's status, and to the words for it. */
const robotStates = (states: Record<string, [status: VacuumCleanerStatus, label: string]>) => ({
  status: column(states, 0),
  statusLabels: column(states, 1),
});

/**
 * This dialect calls the medium flow `mid`, so it picks the entries of `flows` one by one where
 * the other spreads them. Its mop value is a boolean, and as object keys are text, it is looked up
 * as 'true' or 'false'.
 */
const special = {
  dp: {
    cistern: 'water_mode',
    clean_area: 'cur_clean_area',
    clean_time_total: 'cur_clean_time',
    dust_collection_num: 'dust_collection_num',
    mode: 'clean_mode',
    pause: 'pause_switch',
    residual_electricity: 'battery',
    status: 'robot_state',
    suction: 'fan_mode',
    switch_go: 'power_go',
    mop: 'mop_installed',
    switch_charge: 'switch_charge',
    volume_set: 'volume_set',
    language: 'language',
  },
  ...robotStates({
    idle: ['READY', 'Ожидание'],
    pointing: ['INPROGRESS', 'Перемещение'],
    areaing: ['INPROGRESS', 'Зональная уборка'],
    totaling: ['INPROGRESS', 'Общая уборка'],
    sweep: ['INPROGRESS', 'Сухая уборка'],
    mop: ['INPROGRESS', 'Влажная уборка'],
    fault: ['READY', 'Неисправность'],
    pause: ['PAUSED', 'Пауза'],
    chargring: ['READY', 'Зарядка'],
    tocharge: ['READY', 'Переход на зарядку'],
    fullcharge: ['READY', 'Зарядка завершена'],
    remotectl: ['READY', 'Ручное управление'],
    dormant: ['READY', 'Спящий режим'],
    curpointing: ['READY', 'Перемещение'],
    selectroom: ['READY', 'Выбор комнаты'],
    dustcenterworking: ['INPROGRESS', 'Очистка'],
  }),
  mop: {true: true, false: false},
  suctionLables: {
    mop: {...off, icon: 'IconVacuumPowerOff'},
    quiet: {...weak, icon: 'IconVacuumPower1'},
    auto: {...middle, icon: 'IconVacuumPower2'},
    strong: {...strong, icon: 'IconVacuumPower3'},
    max: {title: 'Максимальная', icon: 'IconVacuumPower4'},
  } satisfies Labels,
  cisternLables: {low: flows.low, mid: flows.middle, high: flows.high},
};

/**
 * The keys come from this one table. A key added to it must also be given a code in `common`, or
 * the types no longer fit.
 */
export type VacuumCleanerKey = keyof typeof special.dp;

type Product = {
  /** From the app's keys to the product's codes. */
  dp: Record<VacuumCleanerKey, string>;
  /**
   * A state missing from the table gives undefined at run time, although the type promises a
   * status; the reader of these tables has to allow for robots that report something new.
   */
  status: Record<string, VacuumCleanerStatus>;
  statusLabels: Record<string, string>;
  /** Whether the mop is fitted, by what the robot says of it. */
  mop: Record<string, boolean>;
  suctionLables: Labels;
  cisternLables: Labels;
};

/**
 * Similar states need not have the same status in both dialects: on its way to the charger this
 * robot is in progress with `goto_charge`, while the other is ready with `tocharge`. Changing one
 * table doesn't call for changing the other.
 */
const common: Product = {
  dp: {
    cistern: 'cistern',
    clean_area: 'clean_area',
    clean_time_total: 'clean_time',
    dust_collection_num: 'dust_collection_num',
    mode: 'mode',
    pause: 'pause',
    residual_electricity: 'battery_percentage',
    status: 'status',
    suction: 'suction',
    switch_go: 'switch_go',
    mop: 'mop_state',
    switch_charge: 'switch_charge',
    volume_set: 'volume_set',
    language: 'language',
  },
  ...robotStates({
    standby: ['READY', 'Ожидание'],
    smart: ['INPROGRESS', 'Умная уборка'],
    zone_clean: ['INPROGRESS', 'Зональная уборка'],
    part_clean: ['INPROGRESS', 'Частичная уборка'],
    cleaning: ['INPROGRESS', 'Сухая уборка'],
    mop_clean: ['INPROGRESS', 'Влажная уборка'],
    paused: ['PAUSED', 'Пауза'],
    goto_pos: ['INPROGRESS', 'Переход на позицию'],
    pos_arrived: ['INPROGRESS', 'Позиция достигнута'],
    pos_unarrive: ['INPROGRESS', 'Позиция не достигнута'],
    goto_charge: ['INPROGRESS', 'Переход на зарядку'],
    charging: ['READY', 'Зарядка'],
    charge_done: ['READY', 'Зарядка завершена'],
    sleep: ['READY', 'Спящий режим'],
    manual_control: ['INPROGRESS', 'Ручное управление'],
    mapping: ['INPROGRESS', 'Построение карты'],
    relocating: ['INPROGRESS', 'Перемещение'],
    select_room: ['INPROGRESS', 'Выбор комнаты'],
  }),
  mop: {installed: true, none: false},
  suctionLables: {
    closed: {...off, icon: 'IconVacuumPowerOff'},
    gentle: {...weak, icon: 'IconVacuumPower1'},
    normal: {...middle, icon: 'IconVacuumPower2'},
    strong: {...strong, icon: 'IconVacuumPower3'},
  },
  cisternLables: {closed: {...off, icon: 'IconWaterdropsOff'}, ...flows},
};

/** The robots that the app knows, by product id. They speak two languages. */
export const vacuumCleanerDataMap: Partial<Record<string, Product>> = {
  h8ftl4ycozn6vea1: special,
  e9gxu2wtjah5dzl0: common,
  r6zok1dvmsu9pyc4: common,
  k2wqm7rexd3ubp9t: common,
};

/**
 * Takes one place out of each row: from `{idle: ['READY', 'Ожидание']}` place 0 gives `{idle:
 * 'READY'}` and place 1 gives `{idle: 'Ожидание'}`. It has to stay a function declaration, which
 * is hoisted, since the tables above call it while the module is still loading.
 */
function column<Row extends readonly unknown[], Place extends keyof Row>(
  rows: Record<string, Row>,
  place: Place,
) {
  return Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, row[place]])) as Record<
    string,
    Row[Place]
  >;
}
