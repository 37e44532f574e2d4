/*
 * Turns a drawing, which is plain data, into a React component. Its own measures are settled once,
 * when the component is made; colours are worked out at each render, since they depend on the
 * caller's `color` and on the current theme.
 */
import type {ComponentType} from 'react';
import {Path, Rect, Svg, type SvgProps} from 'react-native-svg';
import {type Palette, useTheme} from '@/shared/ui/theme';
import type {Drawing, Paint} from './drawing';

/** `size` wins over `width` and `height`; whatever else is given goes to the picture's root. */
export type IconProps = SvgProps & {size?: number};

export type IconComponent = ComponentType<IconProps>;

export function createIcon(name: string, drawing: Drawing): IconComponent {
  const [ownWidth, ownHeight] =
    typeof drawing.size === 'number' ? [drawing.size, drawing.size] : drawing.size;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the module loads
  const Icon = ({size, width, height, color, ...root}: IconProps) => {
    const {palette} = useTheme();
    // The caller's `color` reaches only the layers painted `color`; without it the drawing's own
    // colour counts, and after that `icon.primary`.
    const paint = (source: Paint | undefined) =>
      source === 'color'
        ? (color ?? themed(palette, drawing.color ?? 'icon.primary'))
        : themed(palette, source);
    // `??` lets a size of 0 stand, and `root` is spread last so that a caller's `viewBox` replaces
    // the drawing's.
    return (
      <Svg
        width={size ?? width ?? ownWidth}
        height={size ?? height ?? ownHeight}
        viewBox={drawing.viewBox ?? `0 0 ${ownWidth} ${ownHeight}`}
        fill="none"
        {...root}
      >
        {drawing.layers.map((layer, at) => {
          const Shape = layer.d ? Path : Rect;
          // biome-ignore lint/suspicious/noArrayIndexKey: the layers of a picture never move
          return <Shape key={at} {...layer} fill={paint(layer.fill)} stroke={paint(layer.stroke)} />;
        })}
      </Svg>
    );
  };
  Icon.displayName = name;
  return Icon;
}

/**
 * `icon.primary` becomes `palette.icon.primary`; a source without a dot, such as `#E40521`, comes
 * back unchanged.
 */
function themed(palette: Palette, source: Paint | undefined) {
  const [group, key] = source?.split('.') ?? [];
  if (!group || !key) return source;
  return (palette as unknown as Record<string, Record<string, string>>)[group]?.[key];
}
