/*
 * Tests the choice of card as a plain function, then the Wi-Fi card as a whole against a fake
 * cloud. Fake timers drive the polling, and a profiler counts the renders, so the tests can tell a
 * new reading from a redraw. The query client is shared with the app's code and has to be emptied
 * between tests.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Profiler} from 'react';
import type {LocalDevice} from '@/entities/device';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {fakeScreen} from '@/shared/lib/navigation/fake-screen';
import {DeviceCard} from '.';
import {chooseCard} from './choose-card';

/**
 * A Wi-Fi kettle that shows its state; each test overrides only what it is about.
 */
const device = (more: Partial<LocalDevice>): LocalDevice => ({
  id: 'mine',
  pairToken: async () => [],
  name: 'Чайник',
  model: 'JP605V',
  type: 'KETTLE',
  macAddress: '',
  hardwareId: 'hardware',
  version: 'unknown',
  roomId: '',
  isOwner: true,
  isManagedByGateway: false,
  isShowStatus: true,
  protocol: 'WIFI',
  ...more,
});

// The flag has three outcomes for a Tuya humidifier: true gives its own card, false the 'tuya'
// one, and a missing flag the plain one.
test.each([
  ['plain', {protocol: 'BLE', isShowStatus: true, type: 'KETTLE'}],
  ['plain', {type: 'IRON'}],
  ['wifi', {protocol: 'WIFI', isShowStatus: false, type: 'OVEN'}],
  ['tuyaHumidifier', {protocol: 'TUYA', isShowStatus: true, type: 'HUMIDIFIER'}],
  ['tuyaAirPurifier', {protocol: 'TUYA', isShowStatus: true, type: 'AIR_PURIFIER'}],
  ['tuya', {protocol: 'TUYA', isShowStatus: true, type: 'PET_SUPPLIES'}],
  ['tuya', {protocol: 'TUYA', isShowStatus: false, type: 'HUMIDIFIER'}],
  ['plain', {protocol: 'TUYA', isShowStatus: true, type: 'VACUUM_CLEANER'}],
  ['plain', {protocol: 'TUYA', type: 'HUMIDIFIER'}],
] as const)('the %s card is for %j', (kind, record) => {
  expect(chooseCard(record)).toBe(kind);
});

describe('the card of a Wi-Fi kettle', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    // Otherwise the next test would start with this one's cached reading.
    queryClient.clear();
  });

  // The async variant also lets promises settle between timers, which the faked requests need.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const onPress = jest.fn();

  const draw = async (more: Partial<LocalDevice> = {}) => {
    const onRender = jest.fn();
    render(
      <QueryClientProvider client={queryClient}>
        <Profiler id="card" onRender={onRender}>
          <DeviceCard device={device(more)} caption="Кухня" onPress={onPress} />
        </Profiler>
      </QueryClientProvider>,
      fakeScreen(),
    );
    // No time passes, but the first reading arrives and is drawn before the test goes on.
    await pass(0);
    return onRender;
  };

  test('is drawn when its state changes, never for a reading that says the same', async () => {
    let currentTemperature = 40;
    const sent = fakeCloud(() => ({data: {state: 1, currentTemperature}}));
    const onRender = await draw();
    screen.getByText('Нагревает');
    const draws = onRender.mock.calls.length;
    await pass(30_000);
    // One reading at mount and one every 3 seconds: 1 + 30 / 3 = 11.
    expect(sent).toHaveLength(11);
    expect(onRender).toHaveBeenCalledTimes(draws);
    currentTemperature = 41;
    await pass(3000);
    screen.getByText('41°C');
    // Exactly one more render: the changed temperature must not cause a second pass.
    expect(onRender).toHaveBeenCalledTimes(draws + 1);
  });

  test('is as it was when the cloud does not take the command', async () => {
    const sent = fakeCloud(({request}) => (request.startsWith('GET') ? {data: {state: 0}} : {status: 422}));
    await draw();
    fireEvent.press(screen.getByRole('switch'));
    // Shown before any answer has come; the refusal with 422 then has to undo it.
    screen.getByText('Нагревает');
    await pass(100);
    screen.getByText('Готов к работе');
    expect(sent.at(-1)?.request).toMatch(/^POST .*startBoil$/);
  });

  test('does not fall back to a reading that was under way at the press', async () => {
    // Each reading replaces this with its own release, so the test decides when the pending answer
    // arrives.
    let answer = () => {};
    fakeCloud(({request}) => {
      if (request.startsWith('POST')) return {};
      return new Promise(done => {
        answer = () => done({data: {state: 0}});
      });
    });
    await draw();
    fireEvent.press(screen.getByRole('switch'));
    // The late answer still says state 0, from before the press; it must not overwrite the heating
    // state.
    answer();
    await pass(0);
    screen.getByText('Нагревает');
  });

  test('says and asks nothing of a device that does not show its state', async () => {
    const sent = fakeCloud();
    await draw({isShowStatus: false});
    await pass(9000);
    // Three polling periods go by without a single request.
    expect(sent).toEqual([]);
    expect(screen.queryByText(/°C/)).toBeNull();
  });

  test('no other appliance is offered the commands of a kettle', async () => {
    await draw({type: 'OVEN'});
    // An oven on Wi-Fi gets the same kind of card, so the type has to be checked inside it.
    expect(screen.queryByRole('switch')).toBeNull();
    fireEvent.press(screen.getByRole('button'));
    expect(onPress).toHaveBeenCalledWith(expect.objectContaining({id: 'mine'}));
  });
});
