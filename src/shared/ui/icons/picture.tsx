import {Path, Rect, Svg, type SvgProps} from 'react-native-svg';
import {type Palette, useTheme} from '@/shared/ui/theme';
import {type Drawing, ink, type OwnProp, type Paint} from './drawing';

/** `size` wins over `width` and `height`; whatever else is given goes to the picture's root. */
export type IconProps = SvgProps & {size?: number};

/** Draws any icon. */
export const Picture = ({drawing, ...props}: IconProps & {drawing: Drawing}) => {
  const {palette} = useTheme();
  const [own, root] = shareOut(props, drawing.reads);
  const color = own.color ?? themed(palette, drawing.color);

  const paint = (source: Paint | undefined) => {
    if (source === 'color') return color;
    // White on white would leave an empty disc: the dark theme's primary icons are as white as the signs on them.
    if (source === 'onColor') return color === palette.icon.onColor ? ink : palette.icon.onColor;
    return themed(palette, source);
  };

  return (
    <Svg {...measure(drawing, own)} fill="none" {...root}>
      {drawing.layers.map(({fill, stroke, ...shape}, at) => {
        const Shape = shape.d === undefined ? Rect : Path;
        // biome-ignore lint/suspicious/noArrayIndexKey: the layers of a picture never move
        return <Shape key={at} {...shape} fill={paint(fill ?? (stroke && 'none'))} stroke={paint(stroke)} />;
      })}
    </Svg>
  );
};

type Own = Pick<IconProps, OwnProp>;

/** The props that the drawing reads, and those for its root. */
function shareOut(props: IconProps, reads: readonly string[] = ['size', 'width', 'height', 'color']) {
  const given = Object.entries(props).filter(([, value]) => value !== undefined);
  return [
    Object.fromEntries(given.filter(([name]) => reads.includes(name))) as Own,
    Object.fromEntries(given.filter(([name]) => !reads.includes(name))) as SvgProps,
  ] as const;
}

function measure({size: ownSize, viewBox, reads}: Drawing, {size, width, height}: Own) {
  const [ownWidth, ownHeight] = typeof ownSize === 'object' ? ownSize : [ownSize, ownSize];
  const canvasWidth = size ?? width ?? ownWidth;
  const isSquare = reads && !reads.includes('height');
  const canvas = {width: canvasWidth, height: isSquare ? canvasWidth : (size ?? height ?? ownHeight)};

  const grid = (across: unknown, down: unknown) =>
    `0 0 ${points(across, ownWidth)} ${points(down, ownHeight)}`;
  if (viewBox === 'canvas') return {...canvas, viewBox: grid(canvas.width, canvas.height)};
  if (viewBox === 'canvasUnlessSized') return {...canvas, viewBox: grid(width, height)};
  return {...canvas, viewBox: viewBox ?? grid(ownWidth, ownHeight)};
}

/** A length in points; a share such as "100%" is none. */
function points(length: unknown, otherwise: number | undefined) {
  return Number.isFinite(Number(length)) ? length : otherwise;
}

function themed(palette: Palette, source: Paint | undefined) {
  if (!source?.includes('.')) return source;
  return source
    .split('.')
    .reduce<unknown>((group, key) => (group as Record<string, unknown>)[key], palette) as string;
}
