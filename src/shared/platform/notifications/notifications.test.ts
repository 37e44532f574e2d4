import {AppState} from 'react-native';
import {notifications} from '.';

/** As on Android: the last press is kept, in whatever state the app is, until somebody asks for it. */
let mockPress: object | null = null;

jest.mock('@react-native-firebase/messaging', () => ({AuthorizationStatus: {}}));
jest.mock('../device', () => ({deviceInfo: {}}));
jest.mock('react-native-notify-kit', () => ({
  __esModule: true,
  default: {
    getInitialNotification: async () => {
      const press = mockPress;
      mockPress = null;
      return press;
    },
  },
  EventType: {},
}));

test('a notification pressed long ago does not open its page again when the app begins anew', async () => {
  const press = {notification: {id: '1', title: 'Чайник вскипел'}};
  mockPress = press;
  expect(await notifications.firstNotification()).toEqual(press.notification);
  mockPress = press; // while the app runs, which hears of it at once
  const [[, become] = []] = jest.mocked(AppState.addEventListener).mock.calls;
  become?.('background');
  become?.('active');
  expect(await notifications.firstNotification()).toBeNull();
});
