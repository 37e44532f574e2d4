import {deviceInfo} from '@/shared/platform/device';
import {links} from '@/shared/platform/links';
import {openLink, openStore} from './links';
import {$notifications, cancelSnack} from './snack';

let open: jest.SpyInstance;

beforeEach(() => {
  cancelSnack();
  open = jest.spyOn(links, 'open').mockResolvedValue();
  jest.spyOn(deviceInfo, 'installer').mockResolvedValue('ru.vk.store');
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['its own link', {'ru.vk.store': 'vk', Other: 'other'}, 'vk'],
  ['the common link', {AppStore: 'apple', Other: 'other'}, 'other'],
])('a store opens with %s', async (_which, stores, link) => {
  await openStore(stores);
  expect(open).toHaveBeenCalledWith(link);
});

test.each([undefined, {AppStore: 'apple'}])(
  'without a link for the store (%p) a snack says so',
  async stores => {
    await openStore(stores);
    expect(open).not.toHaveBeenCalled();
    expect($notifications.getState()).toHaveLength(1);
  },
);

test('a phone that cannot tell its store gets the common link', async () => {
  jest.spyOn(deviceInfo, 'installer').mockRejectedValue(new Error('unknown'));
  await openStore({Other: 'other'});
  expect(open).toHaveBeenCalledWith('other');
});

test('a link that nothing opens calls the fallback', async () => {
  open.mockRejectedValue(new Error('no app'));
  await new Promise<void>(fallback => openLink({link: 'app://', fallback}));
});
