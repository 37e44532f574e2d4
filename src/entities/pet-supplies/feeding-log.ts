import {getddMMyyyyHHmm} from '@/shared/lib/dates';
import {getPropString} from '@/shared/lib/props';
import type {TuyaDataPointLog} from '@/shared/platform/tuya';

/** The data points of every feeder that tell of portions, by their numbers. */
export const schemDpReport = {manual_feed: 3, feed_report: 15, manual_feed2: 117, feed_report2: 118};

/** The log as people read it, in the feeder's order. */
export const readFeedingLog = ({dps}: TuyaDataPointLog) =>
  dps.map(({dpId, value, timeStr}, place) => ({
    id: String(place),
    name: entries[dpId]?.(value) ?? '',
    date: readTime(String(timeStr)),
  }));

const portions = (source: string | number) => (count: unknown) => `${source}\nКоличество порций: ${count}`;

const isOrIsNot = (what: string) => (isOn: unknown) => `${what} ${isOn ? 'включена' : 'выключена'}`;

/** A word that the app doesn't know stays as the feeder says it. */
const inWords = (words: object) => (value: unknown) => getPropString(words, String(value), String(value));

const dpValues = {
  true: 'включено',
  false: 'выключено',
  real_time_mode: 'обычный',
  eco_mode: 'эко',
  ac_power_on: 'Сетевое питание включено',
};

const faultValues = ['Нехватка корма', 'Пищевой джем', 'Низкий заряд батареи', 'Сетевое питание выключено'];

const entries: Partial<Record<number, (value: unknown) => string>> = {
  1: () => 'Изменение плана кормления',
  [schemDpReport.manual_feed]: portions(schemDpReport.manual_feed),
  11: percent => `Уровень заряда батареи: ${percent} %`,
  12: isOrIsNot('Зарядка'),
  14: fault => `Ошибка: ${inWords(faultValues)(fault)}`,
  [schemDpReport.feed_report]: portions('Кормление лоток 1'),
  19: isOrIsNot('Подсветка'),
  101: inWords(dpValues),
  103: mode => `Режим работы: ${inWords(dpValues)(mode)}`,
  112: volume => `Громкость звука: ${volume}`,
  [schemDpReport.manual_feed2]: portions(schemDpReport.manual_feed2),
  [schemDpReport.feed_report2]: portions('Кормление лоток 2'),
};

/** A time that can't be read is shown as it came. */
const readTime = (time: string) => {
  const date = new Date(time.replace(' ', 'T'));
  return Number.isNaN(date.getTime()) ? time : getddMMyyyyHHmm(date);
};
