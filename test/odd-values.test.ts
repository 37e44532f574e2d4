import type {Page} from 'playwright-core';
import {cloudPages, signInWithLittle} from './cloud-pages';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';
import {walk} from './walk';

/** Opening every page takes longer with each family of appliances. */
const A_WALK = 300_000;

type Json = string | number | boolean | null | Json[] | {[name: string]: Json};

/** Changes each value within a list or a record. */
const inside = (value: Json, change: (value: Json) => Json): Json => {
  if (Array.isArray(value)) return value.map(change);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, change(one)]));
};

/** Whatever is a list holds null alone. */
const listsOfNull = (value: Json): Json => (Array.isArray(value) ? [null] : inside(value, listsOfNull));

/** A text where a number belongs, a record where a text belongs, and so on. */
const wrongTypes = (value: Json): Json => {
  if (typeof value === 'string') return {text: value};
  if (typeof value === 'object') return value ? inside(value, wrongTypes) : [];
  return String(value);
};

/** What can stand in the place of a value and be of no use at all. */
const useless: ((value: Json) => Json)[] = [() => null, () => '', listsOfNull, wrongTypes, () => [], () => 7];

/** Each list has odd entries beside its own, and each word of the cloud's has one beside it that nobody knows yet. */
const partlyOdd = (value: Json): Json => {
  if (!Array.isArray(value)) return inside(value, partlyOdd);
  const [first] = value;
  return [
    null,
    {},
    ...(first === undefined ? [] : [wrongTypes(first)]),
    ...value.map(partlyOdd),
    [],
    'OF_TOMORROW',
  ];
};

const isNothing = (value: Json) =>
  value === null || value === '' || value === false || (Array.isArray(value) && value.length === 0);

/** What holds nothing is left out, and ids are numbers where they were texts, as other clouds write them. */
const frugal = (value: Json): Json => {
  if (Array.isArray(value) || typeof value !== 'object' || value === null) return inside(value, frugal);
  const told = Object.entries(value).filter(([, one]) => !isNothing(one));
  return Object.fromEntries(
    told.map(([name, one]) => [name, /id$/i.test(name) ? otherId(one) : frugal(one)]),
  );
};

const otherId = (id: Json) => (typeof id === 'number' ? String(id) : Number(id) || id);

/** What holds nothing is null. */
const nulls = (value: Json): Json => inside(value, one => (isNothing(one) ? null : nulls(one)));

/** Changes what the cloud answers to every reading, whichever operation it is. */
const changeAnswers = async (page: Page, change: (value: Json, path: string) => Json) => {
  await page.route(/\/v1\//, async route => {
    if (route.request().method() !== 'GET') return route.fallback();
    const answer = await route.fetch();
    const text = await answer.text();
    if (!answer.ok() || !text) return route.fulfill({response: answer});
    const body = JSON.stringify(change(JSON.parse(text), new URL(answer.url()).pathname));
    return route.fulfill({response: answer, body});
  });
  return () => page.unrouteAll({behavior: 'wait'}); // a reading may be under way
};

const card = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)}).first();

journey(
  'where there is nothing, the pages say so, whichever way the cloud puts it',
  async at => {
    const {page} = at;
    await signInWithLittle(at);
    for (const change of [frugal, nulls]) {
      const answerWell = await changeAnswers(page, change);
      await page.reload();
      for (const [way, answered] of cloudPages) {
        for (const name of way) await press(page, name);
        await says(page, answered);
        for (const _ of way) await press(page, 'Назад');
      }
      await answerWell();
    }
  },
  A_WALK,
);

journey(
  'odd entries in an answer end no page, and take no good one along',
  async ({page, home}) => {
    await changeAnswers(page, partlyOdd);
    await signIn(page, home.world.user);
    await card(page, 'Кофеварка').waitFor();
    const pressed = await walk(page, 3);
    expect(pressed).toEqual(expect.arrayContaining(['КофеваркаКухня', 'О приложении']));
  },
  A_WALK,
);

journey(
  'answers of no use end no page, and the next good one shows',
  async ({page, home}) => {
    const {user} = home.world;
    await signIn(page, user);
    await card(page, 'Кофеварка').waitFor();

    let asked = 0;
    const answerWell = await changeAnswers(page, value => useless[asked++ % useless.length]?.(value) ?? null);
    await page.reload();
    await card(page, 'Кофеварка').waitFor();
    expect(await walk(page, 3)).toContain('О приложении');

    await answerWell();
    for (const device of user.devices) device.name = `Новое имя: ${device.name}`;
    await page.context().setOffline(true);
    await page.context().setOffline(false);
    await card(page, 'Новое имя').waitFor();
  },
  A_WALK,
);

journey(
  'whatever the phone has kept, the app opens with what can be used of it',
  async ({page, home}) => {
    await signIn(page, home.world.user);
    await card(page, 'Кофеварка').waitFor();
    const kept = await lookedFor(page);
    const openWith = async (change: (value: Json, at: number) => Json) => {
      const odd = Object.entries(kept).map(([key, text], at) => [
        key,
        JSON.stringify(change(parse(text), at)),
      ]);
      await page.evaluate(texts => Object.assign(localStorage, texts), Object.fromEntries(odd));
      await page.reload();
      await card(page, 'Кофеварка').waitFor();
    };

    for (const turn of [0, 3]) {
      await openWith((value, at) => useless[(at + turn) % useless.length]?.(value) ?? null);
    }
    home.world.cloud.isDown = true;
    await openWith(partlyOdd);
    expect(await walk(page, 1)).toContain('Настройки');
  },
  A_WALK,
);

/** What the app looks for on the phone while it starts and opens its pages, whether or not something is kept there. */
const lookedFor = async (page: Page): Promise<Record<string, string | null>> => {
  await page.addInitScript(() => {
    const read = Storage.prototype.getItem;
    const found: Record<string, string | null> = {};
    Object.assign(window, {found});
    Storage.prototype.getItem = function (key) {
      found[key] = read.call(this, key);
      return found[key] ?? null;
    };
  });
  await page.reload();
  await card(page, 'Кофеварка').waitFor();
  await walk(page, 2);
  return page.evaluate('found');
};

const parse = (text: string | null): Json => {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return text;
  }
};
