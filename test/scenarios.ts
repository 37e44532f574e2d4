import type {Page} from 'playwright-core';
import {choose} from './choose';
import {press} from './press';

/** From the main screen to what the robot vacuum does by itself. */
export const openScenarios = async (page: Page) => {
  await press(page, 'Робот-пылесос');
  await press(page, 'Настройки устройства');
  await press(page, 'Сценарии уборки');
};

/** From there to the form of a new scenario, which lacks nothing but the last press. */
export const fillScenario = async (page: Page, repeat = 'Каждый день') => {
  await press(page, 'Добавить');
  await choose(page, 'Повтор', repeat);
  await choose(page, 'Сила всасывания', 'Высокая');
  await choose(page, 'Количество проходов', 'Два раза');
  await choose(page, 'Влажная уборка', 'Слабая');
};
