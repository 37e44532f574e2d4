import type {PetSuppliesStatus} from './power-source';

/** What stands under the name of a feeder and of a fountain. */
export const statusHeaderTextMap: Record<PetSuppliesStatus, string> = {
  NOT_AVAILABLE: 'Устройство недоступно',
  ON_BATTERY: 'Работает от батареек',
  ON_NETWORK: 'Работает от сети',
};

const feederFaults = [
  ['food_shortages', 'Недостаточно запасов корма'],
  ['food_jam', 'Пищевой джем'],
  ['battery_low', 'Низкий заряд батареи'],
  ['ac_power_off', 'Выключение питания'],
] as const;

/** Feeders report a fault by its name or by its number. */
export const statusFaultMap: Record<string, string> = Object.fromEntries(
  feederFaults.flatMap(([name, text], number) => [
    [name, text],
    [String(number), text],
  ]),
);

export const fountainFaults = {
  lack_water: 'Недостаточно воды',
  filter_replace: 'Требуется замена фильтра',
  clean_reminder: 'Требуется очистка',
  battery_power: 'Питается от батареек',
  pump_blocked: 'Насос заблокирован',
  pump_disconnected: 'Насос отключен',
  /** No fault of the fountain's own: said of its water level while it has none. */
  empty: 'Отсутствует вода',
};
