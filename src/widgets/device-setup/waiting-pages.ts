/*
 * Makes two waiting pages from one template, for connecting and for searching; they differ in
 * their texts alone.
 */
import {waitingPage} from '@/shared/ui/templates';

export const ConnectingPage = waitingPage({
  title: 'Подключение...',
  subtitle: 'Соединение может занять немного времени. Не закрывайте этот экран',
});

export const SearchingPage = waitingPage({
  title: 'Поиск...',
  subtitle:
    'Поиск умных девайсов CORVANE может занять несколько секунд. Пожалуйста, не закрывайте этот экран',
});
