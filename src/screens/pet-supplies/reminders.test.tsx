/*
 * Checks which command the two reminder pages send. A test puts a fountain into the store by
 * `report`, opens a page within the navigation and theme, presses by text and looks at what
 * `TuyaSDK.device.send` was called with. The report has to come before the page is opened, since
 * the page takes its starting choice on the first render.
 */
import {NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {cleanState, createState, TuyaSDK} from '@/entities/tuya';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {DeviceCleanTimeReminderScreen, DeviceFilterReplaceReminderScreen} from './reminders';

const LIFE = '1';
const CLEAN = '2';

/** A fountain that the phone knows by no id. */
const report = (state: Record<string, unknown>) =>
  act(
    () =>
      void createState({
        deviceId: '',
        isOnline: true,
        isNetworkStatus: true,
        meta: {productId: ''},
        schema: [],
        dpMap: {[LIFE]: 'filter_life', [CLEAN]: 'time_clean'},
        dpMapReversed: {filter_life: LIFE, time_clean: CLEAN},
        state,
      }),
  );

const open = (Screen: typeof DeviceCleanTimeReminderScreen) =>
  render(
    <NavigationContainer>
      <ThemeProvider theme={lightTheme}>
        <Screen deviceId="" />
      </ThemeProvider>
    </NavigationContainer>,
  );

/**
 * The async `act` lets the updates and promises that the press starts settle before the test goes
 * on.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

const send = jest.spyOn(TuyaSDK.device, 'send').mockResolvedValue();

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  jest.useRealTimers();
  // Clearing forgets the calls but keeps the mocked answer, which the next test still needs.
  send.mockClear();
  // The store outlives a test, so without this the next one would start with the old fountain.
  act(() => void cleanState());
});

// The first fountain's own 14 days are sent back; the second says nothing, so the last option, 30,
// is sent.
test.each([
  [{time_clean: 14}, 14],
  [{}, 30],
])('the fountain that says %j is set to %d days when nothing is chosen', async (state, days) => {
  report(state);
  open(DeviceCleanTimeReminderScreen);
  await press('Установить ресурс очистки');
  expect(send).toHaveBeenCalledWith({devId: '', command: {[CLEAN]: days}});
});

// The fountain starts from 1 day, so a 0 can only come from the option that is picked here.
test('no reminder is 0 days to the fountain', async () => {
  report({filter_life: 1});
  open(DeviceFilterReplaceReminderScreen);
  await act(async () => fireEvent.press(screen.getByRole('button', {name: /замены фильтра/})));
  await press('Отсутствует');
  await press('Установить ресурс фильтра');
  expect(send).toHaveBeenCalledWith({devId: '', command: {[LIFE]: 0}});
});
