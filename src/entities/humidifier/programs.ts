export type Program = {
  id: number;
  /** What some models call it. The others go by the id. */
  name: string;
  title: string;
  /** Who sets how much the air is moistened. */
  humidification: 'Ручное' | 'Авто';
  /** What it does on the models that have names, and on the others. */
  ofNamed: string;
  ofNumbered: string;
};

const manual: Program = {
  id: 0,
  name: 'cancel',
  title: 'Стандартная',
  humidification: 'Ручное',
  ofNamed: 'Стандартное увлажнение, небольшая степень увлажнения',
  ofNumbered: 'Стандартное увлажнение',
};

export const programs: Program[] = [
  manual,
  {
    id: 1,
    name: 'humidity',
    title: 'Автоматическая',
    humidification: 'Авто',
    ofNamed: 'Автоматическое увлажнение, максимальная степень увлажнения',
    ofNumbered: 'Автоматическое увлажнение, ионизация включена, теплый пар включен',
  },
  {
    id: 2,
    name: 'baby',
    title: 'Детская',
    humidification: 'Авто',
    ofNamed: 'Автоматическое увлажнение, небольшая степень увлажнения',
    ofNumbered: 'Автоматическое увлажнение',
  },
  {
    id: 3,
    name: 'sleep',
    title: 'Ночная',
    humidification: 'Авто',
    ofNamed: 'Автоматическое увлажнение, средняя степень увлажнения',
    ofNumbered: 'Автоматическое увлажнение, ионизация выключена, подсветка отключена',
  },
];

/** The program that a humidifier reports, by name or number; the manual one if it reports no other. */
export const findProgram = (sprayMode: unknown) =>
  programs.find(({id, name}) => [name, String(id)].includes(String(sprayMode))) ?? manual;
