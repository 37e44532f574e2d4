/*
 * Splits a component's props into style and the rest by looking each name up in `writers`, a map
 * from prop name to the function that converts its value and stores it under a style key. The map
 * is built once from the lists of names here, with the readers in `values` doing the conversion.
 * The results are then layered between the base and the caller's own style. The exported types
 * draw on the same lists, so a name added to a list of spacings, sizes or edges is accepted by the
 * types too.
 */
import type {TextStyle, ViewStyle} from 'react-native';
import {border, type Length, length, sides, size, space} from './values';

/**
 * Turns the style props among `props` into style; the other props stay. What the props spell lies on top of `base`,
 * and a `style` given by the caller on top of both.
 *
 *     const Panel = (props: PanelProps) => <View {...resolveStyleProps(props, {borderRadius: 12})} />;
 */
export function resolveStyleProps<Props extends object>(props: Props, base?: ViewStyle | TextStyle) {
  const given = props as Record<string, unknown>;
  const rest: Record<string, unknown> = {};
  // Stays undefined until a style prop has a value, so that no empty layer is added to the style.
  let own: Style | undefined;
  for (const prop in given) {
    const write = writers.get(prop);
    // `style` has no writer either, so it waits in `rest` for the layering below. A style prop
    // that is null or undefined is dropped altogether and leaves the base's value in force.
    if (!write) rest[prop] = given[prop];
    else if (given[prop] != null) {
      own ??= {};
      // Writers run in the order of the props, so of two that share a key the later wins: `mt: 1,
      // marginTop: 2` ends as marginTop 8.
      write(own, given[prop] as Length);
    }
  }
  // The order of nesting is the order of precedence: base, then props, then the caller's style.
  const style = onTop(onTop(base, own), rest.style);
  if (style) rest.style = style;
  return rest as Omit<Props, StylePropName>;
}

/** Pixels: 12 or "8px". A bare whole number from 1 to 8 is a step of a scale that doubles, and 8 is 512 px. */
export type SpacingProps = {[Prop in keyof typeof spacing]?: Length};
export type FlexboxProps = Pick<ViewStyle, (typeof flexbox)[number]>;
export type LayoutProps = Pick<ViewStyle, 'display'> & {[Prop in (typeof sizes)[number]]?: Length};
export type PositionProps = Pick<ViewStyle, 'position' | 'zIndex'> & {
  [Prop in (typeof edges)[number]]?: Length;
};
export type BackgroundProps = {backgroundColor?: string};
export type RadiusProps = {borderRadius?: Length};
export type BorderProps = {border?: Length; borderColor?: string};
export type ColourProps = {color?: string};
export type FontProps = Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'textAlign' | 'textTransform'> & {
  fontSize?: Length;
  lineHeight?: Length;
};
/**
 * The names that resolveStyleProps takes out of its result type; they should match the keys of
 * `writers`.
 */
type StylePropName = keyof (SpacingProps &
  FlexboxProps &
  LayoutProps &
  PositionProps &
  BackgroundProps &
  RadiusProps &
  BorderProps &
  ColourProps &
  FontProps);

type Style = Record<string, unknown>;
type Write = (style: Style, value: Length) => void;

const spacing = {
  m: 'margin',
  margin: 'margin',
  mt: 'marginTop',
  marginTop: 'marginTop',
  mr: 'marginRight',
  marginRight: 'marginRight',
  mb: 'marginBottom',
  marginBottom: 'marginBottom',
  ml: 'marginLeft',
  marginLeft: 'marginLeft',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  padding: 'padding',
  pt: 'paddingTop',
  paddingTop: 'paddingTop',
  pr: 'paddingRight',
  paddingRight: 'paddingRight',
  pb: 'paddingBottom',
  paddingBottom: 'paddingBottom',
  pl: 'paddingLeft',
  paddingLeft: 'paddingLeft',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
} as const;

const flexbox = [
  'flex',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexWrap',
  'alignItems',
  'alignContent',
  'alignSelf',
  'justifyContent',
] as const;
const sizes = ['width', 'height', 'minHeight', 'maxHeight'] as const;
const edges = ['top', 'right', 'bottom', 'left'] as const;
/**
 * Here numbers stay pixels: a minHeight of 1 is one pixel, while a height of 1 is the whole
 * parent.
 */
const lengths = ['minHeight', 'maxHeight', ...edges, 'borderRadius', 'fontSize', 'lineHeight'];
const plain = [
  ...flexbox,
  'display',
  'position',
  'zIndex',
  'backgroundColor',
  'borderColor',
  'color',
  'fontFamily',
  'fontWeight',
  'textAlign',
  'textTransform',
];

/**
 * With a Map, a prop called `constructor` finds nothing, where a plain object would answer with an
 * inherited member.
 */
const writers = new Map<string, Write>([
  ...Object.entries(spacing).map(([prop, key]) => [prop, spacingWriter(key)] as const),
  ...['width', 'height'].map(key => [key, writer(key, size)] as const),
  ...lengths.map(key => [key, writer(key, length)] as const),
  ...plain.map(key => [key, writer(key, value => value)] as const),
  ['border', (style, value) => Object.assign(style, border(value))],
]);

function writer(key: string, read: (value: Length) => unknown): Write {
  return (style, value) => {
    style[key] = read(value);
  };
}

function spacingWriter(key: string): Write {
  const write = writer(key, space);
  return (style, value) => {
    // "8px 12px" becomes four keys, such as paddingTop 8, paddingRight 12, paddingBottom 8 and
    // paddingLeft 12. A text without a space, "auto" among them, is written whole.
    if (typeof value === 'string' && value.includes(' ')) {
      for (const [side, length] of Object.entries(sides(value))) style[key + side] = length;
    } else write(style, value);
  };
}

/**
 * Layers are paired, not merged, and a lone layer is returned as it is, which keeps the identity
 * of a style that has nothing below it.
 */
function onTop(below: unknown, above: unknown) {
  if (!above) return below;
  return below ? [below, above] : above;
}
