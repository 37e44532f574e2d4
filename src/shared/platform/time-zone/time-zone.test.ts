import {reloadAppAsync} from 'expo';
import {AppState} from 'react-native';
import {timeZone} from '.';

jest.mock('expo', () => ({reloadAppAsync: jest.fn()}));

test('after a flight the app begins anew, once its work is done', () => {
  jest.useFakeTimers();
  const zone = jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
  const isAt = (timeZone: string) => zone.mockReturnValue({timeZone} as Intl.ResolvedDateTimeFormatOptions);
  let isAtWork = true;
  isAt('Europe/Moscow');
  timeZone.follow(() => isAtWork);
  jest.runAllTimers();
  const [[, become] = []] = jest.mocked(AppState.addEventListener).mock.calls;
  const comeBack = () => {
    become?.('background');
    become?.('active');
    return jest.mocked(reloadAppAsync).mock.calls.length;
  };
  const inMoscow = comeBack();
  isAt('Asia/Vladivostok');
  const atWork = comeBack();
  isAtWork = false;
  expect([inMoscow, atWork, comeBack()]).toEqual([0, 0, 1]);
});
