/*
 * Leaves a callback pair with a covered page, then either uncovers the page or unmounts it
 * straight away.
 */
import {renderHook} from '@testing-library/react-native';
import {fakeScreen} from './fake-screen';
import {useWhenOnTop} from './use-when-on-top';

test.each([
  ['comes back', ['goes on']],
  ['goes while another lies over it', ['tells']],
])('news for a page that %s come once', (what, heard) => {
  const {cover, wrapper} = fakeScreen();
  const {result, unmount} = renderHook(useWhenOnTop, {wrapper});
  const happened: string[] = [];
  cover(true);
  result.current(
    () => happened.push('goes on'),
    () => happened.push('tells'),
  );
  if (what === 'comes back') cover(false);
  // After "goes on" the unmount must add nothing, which shows that the waiting `ifGone` was
  // dropped.
  unmount();
  expect(happened).toEqual(heard);
});
