/*
 * Checks that a scroll begun by a tab is forgotten once a search removes its section, so that the
 * tabs follow the list again when the full catalogue returns.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {DeviceCategoryEnum} from '@/shared/api';
import {rowsOf} from './sections';
import {useSectionTabs} from './use-section-tabs';

// The hook waits for the list to be still, so the test has to run that delay itself.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Sections without models, so each type gives exactly one row, its title.
 */
const rows = (...types: DeviceCategoryEnum[]) => rowsOf(types.map(type => ({type, title: type, data: []})));

// In both cases 'KETTLE' is gone from the rows. Were it still wanted, the visible 'SCALES' title
// would be ignored and the active tab would remain 'KETTLE'.
test.each<[string, DeviceCategoryEnum[]]>([
  ['leaves other kinds', ['SCALES']],
  ['leaves nothing', []],
])('after a search that %s, the tabs follow the list, which was on its way to one', (_what, found) => {
  const all = rows('SCALES', 'OVEN', 'KETTLE');
  const {result, rerender} = renderHook(useSectionTabs, {initialProps: all});
  act(() => result.current.press('KETTLE'));
  result.current.listProps.onScroll();
  rerender(rows(...found));
  act(() => jest.runAllTimers());
  rerender(all);
  const viewableItems = all.map(item => ({item, key: item.id, index: null, isViewable: true}));
  act(() => result.current.listProps.onViewableItemsChanged?.({viewableItems, changed: []}));
  expect(result.current.active).toBe('SCALES');
});
