/*
 * Renders icons inside a theme and checks the props that arrive at the SVG elements: measures on
 * the root, fills and strokes on the shapes. Other tests pin how names are looked up and listed.
 * Most work goes through `draw`, which gives the root's props as they were at the first render and
 * a function that reads the shapes afresh.
 */
import {render, waitFor} from '@testing-library/react-native';
import {Path, Rect, Svg, type SvgProps} from 'react-native-svg';
import {darkTheme, lightTheme, ThemeProvider} from '../theme';
import {icons} from './all-icons';
import {flagCodes} from './flag-codes';
import {flags} from './flags';
import {findIcon, type IconName} from './icons';
import type {IconProps} from './picture';

/**
 * `shapes` is a function so that a later call sees what has been drawn since. It lists paths first
 * and rectangles after them, which need not be the order of the layers; expected fills have to
 * follow that order.
 */
const draw = (name: IconName, props: IconProps = {}, theme = lightTheme) => {
  const Icon = icons[name];
  const screen = render(<Icon {...props} />, {
    wrapper: ({children}) => <ThemeProvider theme={theme}>{children}</ThemeProvider>,
  });
  const shapes = () => [...screen.UNSAFE_queryAllByType(Path), ...screen.UNSAFE_queryAllByType(Rect)];
  return {root: screen.UNSAFE_getByType(Svg).props as SvgProps, shapes};
};

// The number changes with each icon added or removed. Two names that differ only in the case of
// one letter must stay two icons, and names that plain objects inherit, such as `toString`, must
// not count as found.
test('an icon is found under exactly its name', () => {
  expect(Object.keys(icons)).toHaveLength(454);
  expect(findIcon('IconTimeSpendBack')?.displayName).toBe('IconTimeSpendBack');
  expect(findIcon('IconTimespendBack')?.displayName).toBe('IconTimespendBack');
  for (const name of [
    'icontimespendback',
    'IconVacuumPowerOn',
    'toString',
    '__proto__',
    '',
    null,
    undefined,
  ]) {
    expect(findIcon(name)).toBeUndefined();
  }
});

// `sort()` without a comparison goes by character codes, so `B` comes before `a`.
test('icons are listed in the order of their names, capitals first', () => {
  const names = Object.values(icons).map(icon => icon.displayName);
  expect(names).toEqual([...names].sort());
});

// Pins which prop wins: a `size` of 64 beats 100 by 40, a `size` of 0 is not taken for a missing
// one, and an undefined `size` falls back to the icon's own measures. Some icons heed only part of
// what is asked: `IconSteamHeat` stays 24 wide with `size` 40 but becomes 40 wide with `width` 40.
test.each<[IconName, IconProps, width: unknown, height: unknown, viewBox: string]>([
  ['IconCheck', {size: 64, width: 100, height: 40}, 64, 64, '0 0 138 138'],
  ['IconCheck', {size: 0}, 0, 0, '0 0 138 138'],
  ['IconBluetooth', {width: 58}, 58, 116, '0 0 116 116'],
  ['IconCheckOn', {}, 24, 25, '0 0 24 25'],
  ['IconCheckOn', {size: undefined, viewBox: '0 0 9 9'}, 24, 25, '0 0 9 9'],
  ['IconIonisation', {width: 30}, 30, 30, '0 0 24 24'],
  ['IconSteamHeat', {size: 40}, 24, 24, '0 0 24 24'],
  ['IconSteamHeat', {width: 40}, 40, 24, '0 0 24 24'],
  ['IconReminder', {size: 24}, 25, 24, '0 0 25 24'],
  ['IconHistory', {width: '100%'}, '100%', 40, '0 0 41 40'],
  ['IconChief', {size: 100}, 100, 100, '0 0 100 100'],
  ['IconRectangle', {size: 43}, 43, 43, '0 0 215 210'],
  ['IconRectangle', {width: 300}, 300, 210, '0 0 300 210'],
  ['IconArrowLeftRight', {size: 24, height: 25}, 1365.333, 25, '0 0 1024 1024'],
])('%s with %j has its measures', (name, props, width, height, viewBox) => {
  expect(draw(name, props).root).toMatchObject({width, height, viewBox});
});

const light = lightTheme;
const dark = darkTheme;
test.each<[IconName, string | undefined, typeof light, string[]]>([
  ['IconClockCrop', 'blue', dark, ['blue', '#333333', 'blue']],
  ['IconDot', undefined, light, ['#FFFFFF', '#E40521']],
  ['IconDot', undefined, dark, ['#333333', '#E40521']],
  ['IconCheckboxActive', undefined, dark, ['#191919', '#E40521']],
  ['IconInformationAttentionTriangle', undefined, dark, ['#F39200', '#FFFFFF']],
  ['IconArrowLeftRight', 'blue', dark, ['gray']],
  // A sign as white as its disc could not be seen.
  ['IconStarOn', dark.palette.icon.primary, dark, ['#FFFFFF', '#191919']],
])('%s in %s has its colours', (name, color, theme, fills) => {
  const {shapes} = draw(name, {color}, theme);
  expect(shapes().map(shape => shape.props.fill)).toEqual(fills);
});

// Flags are left out, as their table loads later. An icon counts as colourless when it draws no
// shape at all or when a single shape has neither stroke nor fill.
test.each([light, dark])('every layer of every icon has a colour in the $name theme', theme => {
  const names = (Object.keys(icons) as IconName[]).filter(name => !name.startsWith('IconFlag'));
  const colourless = names.filter(name => {
    const painted = draw(name, {size: 24}, theme)
      .shapes()
      .map(({props: {fill, stroke}}) => stroke ?? fill);
    return !painted.length || painted.some(paint => paint === undefined);
  });
  // An iron's soleplate is filled by whoever shows it.
  expect(colourless).toEqual(['IconIronBottom', 'IconIronLeft', 'IconIronRight', 'IconIronTop']);
});

// The codes are kept in a list of their own, which must match the table in order as well.
test('a flag keeps its place and appears once the flags are loaded', async () => {
  expect(flagCodes).toEqual(Object.keys(flags));
  const {root, shapes} = draw('IconFlagRUS', {size: 24, color: 'black'});
  expect(root).toMatchObject({width: 24, height: 24});
  await waitFor(() => expect(shapes().map(shape => shape.props.fill)).toContain('#d52b1e'));
});
