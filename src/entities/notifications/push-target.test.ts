/*
 * Runs `pushTarget` over a table of push data and compares the whole target. The rows follow its
 * order of choice: a notification or broadcast id comes first, then a device, then the list.
 */
import {pushTarget} from './push-target';

type Data = Record<string, string | number>;

/**
 * The title and content are those of the push sent at the end of the table; a row's `fields`
 * replace them, as a broadcast's own text does.
 */
const details = (fields: object) => ({
  open: 'details',
  notification: {title: 'Скидки', content: 'До пятницы', isRead: false, ...fields},
});

test.each<[string, Data | undefined, object]>([
  ['without data', undefined, {open: 'list'}],
  ['with nothing but empty names', {notificationId: '', deviceId: 'oven', deviceType: ''}, {open: 'list'}],
  [
    'of a notification, also when it names a device',
    {notificationId: '7', broadcastId: '8', deviceId: 'oven', deviceType: 'OVEN'},
    details({id: '7'}),
  ],
  [
    'of a broadcast with a text of its own',
    {notificationId: '', broadcastId: '8', content: 'Только сегодня'},
    details({id: '8', broadcastId: '8', content: 'Только сегодня'}),
  ],
  [
    'of a device that has finished',
    {deviceId: 'oven', deviceType: 'OVEN', programCookingTime: 40},
    {open: 'device', category: 'OVEN', deviceId: 'oven'},
  ],
  ['of a device that nobody knows', {deviceId: 'oven', deviceType: 'constructor'}, {open: 'main'}],
  ...['https://corvane.example/sale', 'http://corvane.example'].map((link): [string, Data, object] => [
    `with ${link} to open at once`,
    {notificationId: '7', actionUrl: `${link}#fastlink`},
    {open: 'link', link},
  ]),
  [
    'with any other link',
    {notificationId: '7', actionUrl: 'https://corvane.example/sale'},
    details({id: '7', actionUrl: 'https://corvane.example/sale'}),
  ],
  ...['fastlink', 'intent://pay#fastlink'].map((actionUrl): [string, Data, object] => [
    `with ${actionUrl}, which is not to be opened`,
    {notificationId: '7', actionUrl},
    details({id: '7', actionUrl}),
  ]),
])('a push %s', (_which, data, target) => {
  expect(pushTarget({id: '1', title: 'Скидки', body: 'До пятницы', data})).toEqual(target);
});
