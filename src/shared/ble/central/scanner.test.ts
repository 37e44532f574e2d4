/*
 * Drives the scanner against a fake central and a fake clock. A typical test starts a search or a
 * look-up, lets the fake radio report some peripherals, moves the clock forward, and then looks at
 * the result. The order matters: a report reaches only those who listen at that moment, so a
 * look-up needs its first promise steps done before anything is advertised.
 */
import {createFakeForeground} from '@/shared/lib/fake-foreground';
import {bytesToBase64} from '../base64';
import {createFakeCentral, createFakePeripheral} from '../fake-central';
import {createBleScanner} from './scanner';

const kettle = createFakePeripheral({id: 'AA:00:00:00:00:01', name: 'VT-A310V'}).peripheral;
/**
 * Same name as `kettle`, so only the id or the address can tell the two apart.
 */
const neighbours = createFakePeripheral({id: 'BB:00:00:00:00:02', name: 'VT-A310V'}).peripheral;
const lamp = createFakePeripheral({id: 'CC:00:00:00:00:03'}).peripheral;

/**
 * Each test gets a radio and a scanner of its own, so no running scan, live list or remembered
 * address carries over.
 */
const setUp = () => {
  const radio = createFakeCentral();
  return {radio, scanner: createBleScanner(radio.central)};
};

/** As an iPhone hears it: with an identifier in place of the address. */
const hidden = (peripheral: typeof kettle, id: string) => ({...peripheral, id, address: undefined});

// The timed search, the ticks of the live list and the late stop of the scan all hang on timers,
// so the clock has to be fake before a scanner is made.
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

describe('a timed search', () => {
  test('lists each peripheral once, in the order of its first report', async () => {
    const {radio, scanner} = setUp();
    const found = scanner.searchInTime(['A310'], 3000);
    // `neighbours` reports twice and keeps the place of its first report, since the map is filled
    // only for an unknown id. `lamp` doesn't match "A310".
    radio.advertise(neighbours, lamp, kettle, neighbours);
    await jest.advanceTimersByTimeAsync(3000);
    expect(await found).toEqual([neighbours, kettle]);
  });

  test('takes any peripheral, named or not, when no model is asked for', async () => {
    const {radio, scanner} = setUp();
    const found = scanner.searchInTime([], 3000);
    radio.advertise(lamp);
    await jest.advanceTimersByTimeAsync(3000);
    expect(await found).toEqual([lamp]);
  });

  // The scale's code must follow a single 0 or 1 at the very start: "28860Z" fails by its digit,
  // "x18860Z" by its first letter. "A3(" is no valid pattern, so it is escaped and found as plain
  // text, while the dot of "A3.0" stands for any character, here the 1.
  test.each([
    ['8860Z', '18860Z-x', true],
    ['8860Z', '28860Z', false],
    ['8860Z', 'x18860Z', false],
    ['A3(', 'VT-A3(10', true],
    ['A3.0', 'VT-A310V', true],
  ])('model %s and name %s: %p', async (model, name, isTaken) => {
    const {radio, scanner} = setUp();
    const found = scanner.searchInTime([model], 3000);
    radio.advertise({...lamp, name});
    await jest.advanceTimersByTimeAsync(3000);
    expect(await found).toHaveLength(isTaken ? 1 : 0);
  });
});

test('a search rests while the app is away, and finds what is near when it is back', async () => {
  const show = createFakeForeground();
  const {radio, scanner} = setUp();
  const search = scanner.searchInTime(['VT'], 3000);
  const lookUp = scanner.getDevice(neighbours.id, 'VT');
  await jest.advanceTimersByTimeAsync(1000);
  show(false);
  expect(radio.isScanning()).toBe(false);
  // The hour away must not count towards the 3000 ms. If it did, the search would end empty before
  // the app is back.
  await jest.advanceTimersByTimeAsync(3_600_000);
  show(true);
  radio.advertise(kettle, neighbours);
  await jest.advanceTimersByTimeAsync(3000);
  expect(await search).toEqual([kettle, neighbours]);
  // `kettle` has a fitting name and was reported first, but the look-up goes by the address.
  expect(await lookUp).toBe(neighbours);

  // The scan would run on for 7 seconds after its last listener. Going away stops it at once, and
  // coming back starts it only if somebody listens.
  show(false); // nobody listens any more
  show(true);
  expect(radio.isScanning()).toBe(false);
});

describe('the live list', () => {
  const listen = () => {
    const {radio, scanner} = setUp();
    const heard: string[][] = [];
    // One entry for each change of the list, not for each report.
    scanner.addScannedDeviceListener(devices => heard.push(devices.map(({id}) => id)));
    scanner.startScan(['VT']);
    return {radio, scanner, heard};
  };

  test('drops a peripheral at the eighth tick after its last report', () => {
    const {radio, heard} = listen();
    // The second report of `kettle` adds no entry to `heard`, because the list of devices stays
    // the same. With a tick each 100 ms, it is still there after seven and gone at the eighth, at
    // 800 ms.
    radio.advertise(kettle, kettle, lamp);
    jest.advanceTimersByTime(700);
    expect(heard).toEqual([[kettle.id]]);
    jest.advanceTimersByTime(100);
    expect(heard).toEqual([[kettle.id], []]);
    // The tick that empties the list also clears the interval, though the scan itself goes on.
    expect(jest.getTimerCount()).toBe(0);
  });

  test('has more patience once reports have come seldom', () => {
    const {radio, heard} = listen();
    radio.advertise(kettle);
    jest.advanceTimersByTime(700);
    radio.advertise(kettle);
    // The gap of 700 ms between the two reports has stretched the patience: the peripheral goes
    // 1300 ms after its last report rather than 800.
    jest.advanceTimersByTime(1200);
    expect(heard).toEqual([[kettle.id]]);
    jest.advanceTimersByTime(100);
    expect(heard).toEqual([[kettle.id], []]);
  });

  test('runs out after the scan has been stopped', () => {
    const {radio, scanner, heard} = listen();
    radio.advertise(kettle);
    // Ends the listening, not the ticking: `kettle` still ages and drops out, while the report of
    // `neighbours` is no longer heard.
    scanner.stopScan();
    radio.advertise(neighbours);
    jest.advanceTimersByTime(800);
    expect(heard.at(-1)).toEqual([]);
  });
});

describe('the look-up of one appliance', () => {
  // A look-up that fails gives "none" in place of a rejection, so it can be left pending while the
  // clock moves.
  const find = (scanner: ReturnType<typeof createBleScanner>, macAddress = kettle.id) =>
    scanner.getDevice(macAddress, 'VT-A310V').catch(() => 'none');

  test('asks the central first, and needs no scan for what it knows', async () => {
    const {radio, scanner} = setUp();
    radio.known.push(kettle);
    expect(await find(scanner)).toBe(kettle);
    expect(radio.isScanning()).toBe(false);
  });

  test('passes by the same model of the neighbours', async () => {
    const {radio, scanner} = setUp();
    const found = find(scanner);
    // Moves no time, but lets the question to the central be answered, so that the look-up is
    // listening when the reports come.
    await jest.advanceTimersByTimeAsync(0);
    radio.advertise(neighbours, kettle);
    expect(await found).toBe(kettle);
  });

  test('goes by the name when an iPhone registered the appliance, or hides its address', async () => {
    const registered = setUp();
    // This is no MAC address, so a differing address rules nobody out and the name decides.
    const byName = find(registered.scanner, '7A1B-IDENTIFIER');
    await jest.advanceTimersByTimeAsync(0);
    registered.radio.advertise(lamp, kettle);
    // A match by name alone is held back for a moment, in case an exact one follows.
    await jest.advanceTimersByTimeAsync(500);
    expect(await byName).toBe(kettle);

    const iphone = setUp();
    const onIphone = find(iphone.scanner);
    await jest.advanceTimersByTimeAsync(0);
    iphone.radio.advertise(hidden(kettle, 'hidden'));
    await jest.advanceTimersByTimeAsync(500);
    expect(await onIphone).toMatchObject({id: 'hidden'});
  });

  test('takes the one with the right identifier, though another of its name was heard before', async () => {
    const {radio, scanner} = setUp();
    const found = find(scanner, 'mine');
    await jest.advanceTimersByTimeAsync(0);
    radio.advertise(hidden(kettle, 'theirs'));
    // After 400 ms the match by name is still open, so the exact identifier wins, and without any
    // further wait.
    await jest.advanceTimersByTimeAsync(400);
    radio.advertise(hidden(kettle, 'mine'));
    expect(await found).toMatchObject({id: 'mine'});
  });

  test('starts few scans, however often somebody looks: Android allows five in half a minute', async () => {
    const {radio, scanner} = setUp();
    const start = jest.spyOn(radio.central, 'startScan');
    for (let i = 0; i < 10; i++) {
      const found = find(scanner);
      await jest.advanceTimersByTimeAsync(0);
      radio.advertise(kettle);
      await found;
      // Shorter than the 7 seconds that the scan runs on, so each new look-up cancels the pending
      // stop. Ten rounds last 30 seconds and share one start.
      await jest.advanceTimersByTimeAsync(3000);
    }
    expect(start).toHaveBeenCalledTimes(1);
    await jest.advanceTimersByTimeAsync(7000);
    expect(radio.isScanning()).toBe(false);
  });

  test('remembers what an iPhone heard of an address', async () => {
    const {radio, scanner} = setUp();
    const search = scanner.searchInTime([], 100);
    // The last six bytes, read backwards, are the address of `neighbours`, BB:00:00:00:00:02.
    const address = bytesToBase64([0, 0, 0, 0, 2, 0, 0, 0, 0, 0xbb]);
    radio.advertise({...hidden(neighbours, 'theirs'), manufacturerData: address});
    await jest.advanceTimersByTimeAsync(100);
    await search;

    // The central now lists it without the manufacturer data. Its name fits the wanted kettle, so
    // only the address remembered from the search keeps it from being taken.
    radio.known.push(hidden(neighbours, 'theirs'));
    const found = find(scanner);
    await jest.advanceTimersByTimeAsync(15_000);
    expect(await found).toBe('none');
  });

  test('gives up without taking the scan from anybody else', async () => {
    const {radio, scanner} = setUp();
    const ended = find(scanner);
    await jest.advanceTimersByTimeAsync(14_000);
    // Begins one second before the look-up gives up at 15 seconds. The scan must outlive that, as
    // the search is still listening.
    const search = scanner.searchInTime(['VT'], 3000);
    await jest.advanceTimersByTimeAsync(1000);
    expect(await ended).toBe('none');

    radio.advertise(kettle);
    await jest.advanceTimersByTimeAsync(2000);
    expect(await search).toEqual([kettle]);
  });

  test('starts no scan of its own beside another; one that has failed is started anew', async () => {
    const {radio, scanner} = setUp();
    const start = jest.spyOn(radio.central, 'startScan');
    scanner.startScan();
    const first = find(scanner);
    await jest.advanceTimersByTimeAsync(0);
    expect(start).toHaveBeenCalledTimes(1);
    // The error marks the scan as not running, so the next to listen starts it again. Without that
    // the count would stay at 1.
    radio.failScan();
    expect(await first).toBe('none');

    const second = find(scanner);
    await jest.advanceTimersByTimeAsync(0);
    radio.advertise(kettle);
    expect(await second).toBe(kettle);
    expect(start).toHaveBeenCalledTimes(2);
  });

  test('ends at once when the radio fails, and is shared while it runs', async () => {
    const {radio, scanner} = setUp();
    // The same promise for the same address, though the models differ. The look-up below joins it
    // as well.
    expect(scanner.getDevice(kettle.id, 'VT')).toBe(scanner.getDevice(kettle.id, 'another'));
    const found = find(scanner);
    await jest.advanceTimersByTimeAsync(0);
    radio.failScan();
    expect(await found).toBe('none');
  });
});
