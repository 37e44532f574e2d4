import type {PickerItem} from '@/shared/lib/picker-lists';

/** No day: a timer with it runs once. */
export const daySelectInitialValue = '0000000';

/** Stands for days that are chosen on a page of their own. */
export const CHOOSE_DAYS = 'select';

export const SCHEDULE_LOOPS_RANGE = [
  {title: 'Каждый день', value: '1111111'},
  {title: 'Будние дни', value: '0111110'},
  {title: 'Выходные дни', value: '1000001'},
  {title: 'Выбор дней', value: CHOOSE_DAYS},
] as const;

/** How often a vacuum goes over the same floor. */
export const DUST_COLLECTION_RANGE = [
  {value: '1', title: 'Один раз', icon: 'IconTimespendDefault'},
  {value: '2', title: 'Два раза', icon: 'IconTimespendForth'},
  {value: '3', title: 'Три раза', icon: 'IconTimespendNow'},
] as const;

export const WEEK_DAYS = [
  'Понедельник',
  'Вторник',
  'Среда',
  'Четверг',
  'Пятница',
  'Суббота',
  'Воскресенье',
] as const;

type Choice = {title: string; value: PickerItem['value']};

/** The options of a picker, after one that stands for "not chosen yet". */
export const mapRanges = (choices: readonly Choice[]): PickerItem[] => [
  {label: 'Не указано', value: '', disabled: true},
  ...choices.map(({title, value}) => ({label: title, value})),
];
