/*
 * Checks through the radio's calls that a kettle in an account refuses an unknown phone, and
 * accepts it once the account holds no devices. Both attempts monitor before they write, because
 * the kettle's answer arrives through the monitor.
 */
import {createWorld} from '../world';
import {createBluetooth} from './bluetooth';

const SERVICE = '6e400001-b5a3-f393-e0a9-e50e24dcca9e';
const FROM_PHONE = '6e400002-b5a3-f393-e0a9-e50e24dcca9e';
const TO_PHONE = '6e400003-b5a3-f393-e0a9-e50e24dcca9e';

test('a kettle obeys a new phone only once it has left the account', () => {
  const world = createWorld();
  const {address} = world.kettle;
  const tell = jest.fn();
  const {calls, stop} = createBluetooth(world, tell);
  const isAccepted = () => {
    calls.connect(address);
    calls.monitor(address, SERVICE, TO_PHONE, 'answers');
    const authorise = [0x55, 0, 0xff, 8, 7, 6, 5, 4, 3, 2, 1, 0xaa];
    calls.write(address, SERVICE, FROM_PHONE, Buffer.from(authorise).toString('base64'));
    const [, , answer] = tell.mock.lastCall;
    // The fourth byte of the answer holds the verdict, 1 for accepted.
    return Buffer.from(answer, 'base64')[3] === 1;
  };
  expect(isAccepted()).toBe(false);
  calls.disconnect(address);
  world.user.devices = [];
  expect(isAccepted()).toBe(true);
  stop();
});
