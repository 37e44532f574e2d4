/*
 * Feeds raw frames to the GATT readers and compares readings, written bytes and errors with worked
 * examples. The exchanges with the body-composition scale run over a fake peripheral: a test
 * starts one, lets it subscribe, sends frames and only then awaits the outcome. The other readers
 * are mostly plain functions from a former reading and some bytes to the next. A last test throws
 * random bytes at all of them.
 */
import {createFakeCentral, createFakePeripheral} from '../fake-central';
import {measureWeight, pairScales, readMeasurement} from './body-composition-scale';
import {afterKitchenScalesFrame, noReading} from './kitchen-scales';
import {openGattSession} from './session';
import {afterWeightFrame, noWeight, readFeatures, standardScale} from './standard-scale';
import {afterWiperFrame, createSendCommand, createWiperCommand, noReport} from './wiper';

/**
 * Expands a short id just as the session does, so that the fake offers the ids that are looked
 * for.
 */
const id = (short: string) => `0000${short}-0000-1000-8000-00805f9b34fb`;
const [SERVICE, INDICATIONS, WRITES, DATA] = [id('7802'), id('8a82'), id('8a81'), id('8a21')];

const PASSWORD = [0xa0, 1, 2, 3, 4];
const CHALLENGE = [0xa1, 0xff, 0, 0, 1];
/**
 * The challenge XORed with the password: ff^1 = fe, 0^2 = 2, 0^3 = 3, 1^4 = 5.
 */
const ANSWER = [0x20, 0xfe, 2, 3, 5];
// 2010-01-01 00:00:10 UTC, ten seconds after the scale's clock began.
const TIME = [0x02, 10, 0, 0, 0];

const setUp = (services = {[SERVICE]: [INDICATIONS, WRITES, DATA]}) => {
  const {central, cancelled} = createFakeCentral();
  const scales = createFakePeripheral({services});
  // A rejection becomes its message, so an exchange may fail before the test awaits it without an
  // unhandled rejection.
  const outcomeOf = <T>(exchange: Promise<T>) => exchange.catch((error: Error) => error.message);
  return {
    scales,
    cancelled,
    indicate: async (...frames: number[][]) => {
      // Lets the session open and subscribe first, since the fake drops a frame that nobody
      // monitors yet. The frames then go out back to back, and the second advance gives the
      // answers time to be written.
      await jest.advanceTimersByTimeAsync(0);
      for (const frame of frames) scales.notifyFrom(INDICATIONS, frame);
      await jest.advanceTimersByTimeAsync(0);
    },
    pair: () => outcomeOf(pairScales(central, scales.peripheral)),
    measure: () => outcomeOf(measureWeight(central, scales.peripheral, [1, 2, 3, 4, 0, 0, 0, 0])),
  };
};

// The clock stands ten seconds into the scale's epoch, which is what makes `TIME` the expected
// bytes.
beforeEach(() => void jest.useFakeTimers({now: Date.UTC(2010, 0, 1, 0, 0, 10)}));
afterEach(() => void jest.useRealTimers());

describe('pairing the body-composition scale', () => {
  test('learns the password, answers the challenge and sets the clock, in this order', async () => {
    const {scales, cancelled, indicate, pair} = setUp();
    const token = pair();
    // The empty frame and the unknown one come first to show that neither ends the exchange nor
    // causes a write.
    await indicate([], [0x55], PASSWORD, CHALLENGE);
    expect(await token).toEqual([1, 2, 3, 4, 0, 0, 0, 0]);
    expect(scales.written.slice(1)).toEqual([ANSWER, TIME, [0x22]]);
    // The identification is checked only for its first byte and its length, as the rest comes from
    // the configuration.
    expect(scales.written[0]).toEqual([0x21, ...Array(4).fill(expect.any(Number))]);
    expect(cancelled).toHaveLength(1);
  });

  test('fails with its reason, and leaves no subscription', async () => {
    const early = setUp();
    const unknown = early.pair();
    // A challenge without a password before it cannot be answered.
    await early.indicate(CHALLENGE);
    expect(await unknown).toBe('Error getting device password.');
    expect(early.cancelled).toHaveLength(1);

    const broken = setUp();
    // The password frame triggers the first write, and its rejection must reach the caller with
    // the reason in front.
    broken.scales.obey = () => Promise.reject(new Error('No write'));
    const unwritten = broken.pair();
    await broken.indicate(PASSWORD);
    expect(await unwritten).toBe('Error listening pair indication characteristic. No write');
  });

  // Characteristics are demanded in the order of the layout, so the first one lacking gives the
  // message. Pairing does without the data characteristic.
  test.each([
    [{}, 'Error discovering scales service.'],
    [{[SERVICE]: [WRITES]}, 'Error discovering pair indication characteristic.'],
    [{[SERVICE]: [INDICATIONS]}, 'Error discovering pair write characteristic.'],
  ])('tells what the scale lacks: %p', async (services, reason) => {
    expect(await setUp(services).pair()).toBe(reason);
  });
});

describe('measuring with the body-composition scale', () => {
  // Weight bytes 70 19 are 6512, low byte first, and fe is the exponent -2: 65.12, read as 65.1.
  // `second` is the lowest byte of the timestamp.
  const frameAt = (second: number) => [0x20, 0x70, 0x19, 0, 0xfe, second, 0, 0, 0, 0, 2, 0, 0, 1, 2, 0, 0];

  test('takes the first weight of this moment, at most 5 seconds off', async () => {
    const {scales, cancelled, indicate, measure} = setUp();
    const measurement = measure();
    await indicate(CHALLENGE);
    // The clock stands at 10, so 4 and 16 are each 6 seconds off and passed over, while 5 is just
    // within the limit.
    for (const second of [4, 16, 5]) scales.notifyFrom(DATA, frameAt(second));
    expect(await measurement).toEqual({
      weightUnit: 'LB',
      weight: 65.1,
      timestamp: 5,
      impedance5: 512,
      impedance50: 513,
    });
    expect(scales.written).toEqual([ANSWER, TIME]);
    // Both subscriptions end, for indications and for data.
    expect(cancelled).toHaveLength(2);
  });

  test('fails when the scale refuses to be listened to, and waits on when it is gone', async () => {
    const connected = setUp();
    // Needed because a session reports a failed subscription only while the peripheral is
    // connected.
    await connected.scales.peripheral.connect();
    const refused = connected.measure();
    await jest.advanceTimersByTimeAsync(0);
    connected.scales.failMonitors();
    expect(await refused).toBe('Error monitoring. Gone');

    const gone = setUp();
    const settled = jest.fn();
    gone.measure().then(settled);
    await jest.advanceTimersByTimeAsync(0);
    // This peripheral never connected, so the failure is swallowed and the measurement stays
    // pending, even after a minute.
    gone.scales.failMonitors();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(settled).not.toHaveBeenCalled();
  });
});

describe('the kitchen scale', () => {
  const read = (...bytes: number[]) => afterKitchenScalesFrame(noReading, Uint8Array.from(bytes));

  // Bytes e8 03 make 1000 grams, and 57 at offset 6 turns the sign. In the last row type 14
  // carries no known weight, so the former reading stays beside the error.
  test.each([
    ['grams', [12, 0xe8, 0x03, 0, 0, 0, 0, 0], {weight: {g: 1000, oz: 35.3}, unit: 'g', isError: false}],
    ['less than nothing', [12, 0xe8, 0x03, 0, 0, 0, 0x57, 0], {weight: {g: -1000, oz: -35.3}, unit: 'g'}],
    ['pounds and ounces', [13, 1, 55, 0, 0, 0, 0, 0], {weight: {g: 610, oz: 21.5}, unit: 'oz'}],
    ['an error without a weight', [14, 9, 9, 0, 0, 0, 0, 3], {...noReading, isError: true}],
  ])('tells %s', (_what, bytes, reading) => {
    expect(read(...bytes)).toMatchObject(reading);
  });

  test('redraws nothing for the same weight again', () => {
    const reading = read(12, 1, 0, 0, 0, 0, 0, 0);
    // `toBe` asks for the very same object, not an equal one.
    expect(afterKitchenScalesFrame(reading, Uint8Array.of(12, 1, 0, 0, 0, 0, 0, 0))).toBe(reading);
  });
});

test('the window robot reports by codes; one that nobody knows changes nothing', () => {
  const report = afterWiperFrame(noReport, Uint8Array.of(0, 0, 0, 0, 1, 0, 4));
  expect(report).toEqual({deviceStatus: 'POWER_LOSS', currentProgram: 'UP'});
  // The unknown status ee leaves the former status, while the program in the same frame is still
  // taken over.
  expect(afterWiperFrame(report, Uint8Array.of(0, 0, 0, 0, 0xee, 0, 0))).toEqual({
    deviceStatus: 'POWER_LOSS',
    currentProgram: 'WAITING',
  });
  expect([...createWiperCommand('LEFT')]).toEqual([0xf5, 0, 6, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0x5f]);
});

test('of two programs chosen in haste the robot gets each after a pause of its own', async () => {
  const programs: number[] = [];
  // Keeps only the third byte of each command, the one that tells programs apart.
  const write = async (_key: string, frame: Iterable<number>) => void programs.push([...frame][2] ?? -1);
  const sendCommand = createSendCommand({write});
  await Promise.all([sendCommand('LEFT'), sendCommand('RIGHT')]);
  // The 8 before each program is the pause. Commands sent at once must not mix into 8, 8, 6, 7.
  expect(programs).toEqual([8, 6, 8, 7]);
});

describe('a standard body scale', () => {
  // Bytes 50 32 are 12880, in steps of 0.005 kg or 0.01 lb: 64.4 kg or 128.8 lb. The first bit of
  // the flags picks the unit, the second announces a date. Its month counts from 1 in the frame
  // and from 0 in `Date`, so 3 becomes 2.
  test.each([
    ['kilograms', [0x00, 0x50, 0x32], {weight: {value: 64.4, unit: 'kg'}, date: null}],
    ['pounds', [0x01, 0x50, 0x32], {weight: {value: 128.8, unit: 'lb'}, date: null}],
    [
      'the time of the weighing',
      [0x02, 0x50, 0x32, 0xe8, 0x07, 3, 15, 8, 30, 0],
      {weight: {value: 64.4, unit: 'kg'}, date: new Date(2024, 2, 15, 8, 30)},
    ],
  ])('tells %s', (_what, bytes, reading) => {
    expect(afterWeightFrame(noWeight, Uint8Array.from(bytes))).toEqual(reading);
  });

  test('is read also when it does not say what it can do', async () => {
    const {central} = createFakeCentral();
    // The service offers the measurement alone; opening succeeds only if whatever else the layout
    // names is optional.
    const scales = createFakePeripheral({services: {[id('181d')]: [id('2a9d')]}});
    const onFrame = jest.fn();
    (await openGattSession(central, scales.peripheral, standardScale)).subscribe('measurements', onFrame);
    scales.notifyFrom(id('2a9d'), [0, 0x50, 0x32]);
    expect(onFrame).toHaveBeenCalledWith(Uint8Array.of(0, 0x50, 0x32));
  });

  test('tells what it can do, or nothing', () => {
    // 39 is binary 111001: the lowest bit is the time stamp, the next two are users and BMI, and
    // the four from bit 3 give 7, the finest weight step. The height bits are zero, hence null.
    expect(readFeatures(Uint8Array.of(0x39, 0, 0, 0))).toEqual([
      {isTimeStampSupported: true, isMultipleUsersSupported: false, isBMISupported: false},
      {weightMeasurement: [0.005, 0.01], heightMeasurement: null},
    ]);
    expect(readFeatures(new Uint8Array())[0].isTimeStampSupported).toBe(false);
  });
});

test('no frame, however broken, throws in a reader', () => {
  for (let i = 0; i < 10_000; i++) {
    // Lengths run from 0 to 23, on both sides of the 17 bytes that a measurement needs. The bytes
    // are random, so a failure may not repeat on the next run.
    const frame = Uint8Array.from({length: i % 24}, () => Math.floor(Math.random() * 256));
    expect(readMeasurement(frame) === null).toBe(frame.length < 17);
    expect(afterKitchenScalesFrame(noReading, frame).weight.g).not.toBeNaN();
    expect(afterWiperFrame(noReport, frame).currentProgram).toBeDefined();
    // A missing weight gives undefined here, which passes: only NaN is ruled out.
    expect(afterWeightFrame(noWeight, frame).weight?.value).not.toBeNaN();
    expect(readFeatures(frame)).toHaveLength(2);
  }
});
