/*
 * Runs the link and store openers against a spied platform, so each case is judged by the address
 * handed to `links.open`, by the snack that appears, or by the fallback being called.
 */
import {deviceInfo} from '@/shared/platform/device';
import {links} from '@/shared/platform/links';
import {openLink, openStore} from './links';
import {$notifications, cancelSnack} from './snack';

let open: jest.SpyInstance;

beforeEach(() => {
  // Snacks live in a shared store that restoring the mocks does not empty; one left over would
  // spoil the count of one below.
  cancelSnack();
  open = jest.spyOn(links, 'open').mockResolvedValue();
  jest.spyOn(deviceInfo, 'installer').mockResolvedValue('ru.vk.store');
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['its own address', {'ru.vk.store': 'vk', Other: 'other'}, 'vk'],
  ['the common address', {AppStore: 'apple', Other: 'other'}, 'other'],
])('a store opens with %s', async (_which, stores, address) => {
  await openStore(stores);
  expect(open).toHaveBeenCalledWith(address);
});

test.each([undefined, {AppStore: 'apple'}])(
  'without an address for the store (%p) a snack says so',
  async stores => {
    await openStore(stores);
    expect(open).not.toHaveBeenCalled();
    expect($notifications.getState()).toHaveLength(1);
  },
);

test('a phone that cannot tell its store gets the common address', async () => {
  jest.spyOn(deviceInfo, 'installer').mockRejectedValue(new Error('unknown'));
  await openStore({Other: 'other'});
  expect(open).toHaveBeenCalledWith('other');
});

test('an address that nothing opens calls the fallback', async () => {
  open.mockRejectedValue(new Error('no app'));
  // There is no `expect`: the promise resolves only through the fallback, so a missing call shows
  // as a timeout.
  await new Promise<void>(fallback => openLink({link: 'app://', fallback}));
});
