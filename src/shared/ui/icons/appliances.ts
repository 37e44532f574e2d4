/*
 * Builds drawings of appliances as plain data while the module loads. Small helpers turn path
 * strings into layers, and `appliance` sets these into a common frame; kettles, multicookers and
 * body scales put their own details on a body they share. The order of the layers matters, since
 * in SVG a later shape covers an earlier one. `satisfies` checks each entry and still keeps the
 * exact names as keys.
 */
import {circle, type Drawing, type Layer, round} from './drawing';

/** Appliances as large pictures. Each shows in red where it is switched on. */
export const appliances = {
  IconCoffeeMakerC710VPair: appliance([
    part(
      'M26 12h44a5 5 0 0 1 5 5v67a4 4 0 0 1-4 4H25a4 4 0 0 1-4-4v-6h34V34H26a5 5 0 0 1-5-5V17a5 5 0 0 1 5-5z',
    ),
    part('M25 46h24l-2.5 20a5 5 0 0 1-5 4h-9a5 5 0 0 1-5-4z', 'background.primary'),
    part('M26.3 56h21.4l-1.2 10a5 5 0 0 1-5 4h-9a5 5 0 0 1-5-4z', 'content.onSurface'),
    line('M37 34v6M31 46v-3h12v3'),
    button(65, 50),
  ]),
  IconCoffeeMakerC720VPair: appliance([
    part('M22 10h52a5 5 0 0 1 5 5v17H17V15a5 5 0 0 1 5-5z'),
    part('M59 32h20v50a4 4 0 0 1-4 4H59z'),
    part('M15 78h66v4a6 6 0 0 1-6 6H21a6 6 0 0 1-6-6z'),
    line('M34 32v6h10v-6M39 43v4'),
    part('M29 54h20v10a10 10 0 0 1-20 0z', 'background.primary'),
    line('M49 57h3a4 4 0 0 1 0 8h-3.5M26 16.5h14v9H26z'),
    button(62, 21),
  ]),
  IconIronPair: appliance([
    part('M8 74c1-20 17-32 37-32h37l6 32z'),
    part('M6 74h84v3a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z', 'background.primary'),
    line('M34 42c0-12 6-20 17-20h13c11 0 17 7 17 20', 5),
    line('M24 62h26'),
    button(66, 58),
  ]),
  IconKettle605VPair: kettle([
    part('M34 44h25l2 27H32z', 'background.primary'),
    part('M33 57h27l1 14H32z', 'content.onSurface'),
    button(46.5, 79, 2.5),
  ]),
  IconKettleE420VPair: kettle([line('M38 46h17M40 52h13'), button(46.5, 70)]),
  IconKettlePair: kettle([button(46.5, 62)]),
  IconKitchenScalesPair: appliance([
    part(
      'M48 16c-4-4-20-5-20 9 0 12 9 19 14 19 3 0 4-1 6-1s3 1 6 1c5 0 14-7 14-19 0-14-16-13-20-9z',
      'background.primary',
    ),
    line('M48 16c0-4 2-7 6-8'),
    part('M10 44h76l-5 9H15z', 'background.primary'),
    part('M24 53h48l9 30a4 4 0 0 1-4 4H19a4 4 0 0 1-4-4z'),
    part('M32 62h22v12H32z', 'background.primary'),
    line('M38 68h10'),
    button(65, 68, 2.5),
  ]),
  IconMultiCooker530VPair: multicooker('M32 58h32v14H32z', 48, 80),
  IconMultiCooker540VPair: multicooker(circle(48, 64, 9), 66, 64),
  IconMultiCooker560VPair: multicooker('M28 58h24v16H28z', 64, 66),
  IconMultiCookerP510VPair: multicooker('M38 56h20v10H38z', 48, 76),
  IconMultiCookerP520VPair: multicooker('M24 62h14v8H24zM58 62h14v8H58z', 48, 66),
  IconMultiCookerP550VPair: multicooker('M30 56h36v8H30z', 48, 75),
  IconMultiCookerP570VPair: multicooker('M44 58h26v14H44z', 32, 65),
  IconMultiKitchenU610V: appliance([
    part('M14 46h68v32a9 9 0 0 1-9 9H23a9 9 0 0 1-9-9z'),
    part('M18 46c0-11 13-18 30-18s30 7 30 18z', 'background.primary'),
    line('M40 28v-6h16v6M10 54h4M82 54h4M28 60h16M28 68h10'),
    line('M30 14c-2.5 2.5 2.5 3.5 0 6M66 14c-2.5 2.5 2.5 3.5 0 6'),
    button(64, 66),
  ]),
  IconOvenH810VPair: appliance([
    part('M16 10h64a6 6 0 0 1 6 6v64a6 6 0 0 1-6 6H16a6 6 0 0 1-6-6V16a6 6 0 0 1 6-6z'),
    line('M10 30h76M20 20h8M34 20h8'),
    part('M22 46h52v28H22z', 'background.primary'),
    line('M24 38h48', 4),
    line('M22 63h52'),
    button(72, 20, 2.5),
  ]),
  IconScalesPair: bodyScales([part('M36 22h24v12H36z', 'background.primary'), line('M42 28h12')]),
  IconScalesW950Pair: bodyScales([
    part('M34 30a14 14 0 0 1 28 0z', 'background.primary'),
    line('M48 30l5-7'),
    line('M20 42v34M76 42v34'),
  ]),
  IconWiperPair: appliance([
    line('M48 4v10'),
    part('M26 14h44a12 12 0 0 1 12 12v44a12 12 0 0 1-12 12H26a12 12 0 0 1-12-12V26a12 12 0 0 1 12-12z'),
    part(circle(33, 58, 13), 'background.primary'),
    part(circle(63, 58, 13), 'background.primary'),
    line('M28 58h10M58 58h10M10 90h76'),
    button(48, 30),
  ]),
} satisfies Record<string, Drawing>;

/**
 * A function declaration, like the helpers below, because the table above calls them while the
 * module loads: a constant arrow function down here would not be set yet, and the import would
 * throw.
 */
function appliance(parts: (Layer | Layer[])[]): Drawing {
  // Coordinates are on a grid of 96 by 96, shown at 264, so one unit becomes 2.75. `flat` opens
  // one level, just enough for the pair of layers that `button` returns; arrays nested deeper
  // would stay arrays.
  return {size: 264, viewBox: '0 0 96 96', color: 'icon.primary', layers: parts.flat()};
}

/**
 * The default fill is that of a body; what stands out on it passes another. The fill is the name
 * of a theme colour, not a colour value.
 */
function part(d: string, fill = 'content.surface'): Layer {
  return {d, fill, stroke: 'color', strokeWidth: 2.5, ...round};
}

/**
 * One string may hold several strokes, each begun with its own M: `M37 34v6M31 46v-3h12v3` is
 * still a single layer.
 */
function line(d: string, strokeWidth = 2.5): Layer {
  return {d, stroke: 'color', strokeWidth, ...round};
}

/**
 * A dot and a ring of twice its radius around the same centre. By default the ring has radius 7,
 * and half its stroke of 1.5 lies outside, so a button wants 7.75 units free on each side.
 */
function button(x: number, y: number, radius = 3.5): Layer[] {
  return [
    {d: circle(x, y, radius), fill: '#E40521'},
    {d: circle(x, y, radius * 2), stroke: '#E40521', strokeWidth: 1.5},
  ];
}

/**
 * The spout comes before the body, which covers the edge where they meet, and `front` comes last
 * to lie on top. The body is symmetrical about x = 46.5 and reaches from y = 32 to 87, so details
 * in the middle are placed around 46.5, not 48.
 */
function kettle(front: (Layer | Layer[])[]) {
  return appliance([
    line('M68 42h7a8 8 0 0 1 8 8v16a8 8 0 0 1-8 8h-4', 5),
    part('M28 40 12 28l6-4 12 6z', 'background.primary'),
    part('M29 32h35l7 51a4 4 0 0 1-4 4H26a4 4 0 0 1-4-4z'),
    part('M31 32c0-9 7-14 15.5-14S62 23 62 32z', 'background.primary'),
    line('M46.5 18v-6M42 11h9M18 91h57'),
    ...front,
  ]);
}

/**
 * `panel` is a path and may hold two windows, as `M24 62h14v8H24zM58 62h14v8H58z` does, with the
 * button between them. `x` and `y` are the button's centre. The body reaches from y = 44 to 87:
 * under a panel that ends at 72, a button at 80 with its ring of radius 5 still fits.
 */
function multicooker(panel: string, x: number, y: number) {
  return appliance([
    part('M12 44h72v30a13 13 0 0 1-13 13H25a13 13 0 0 1-13-13z'),
    part('M14 44c0-14 14-22 34-22s34 8 34 22z', 'background.primary'),
    line('M36 22v-3a4 4 0 0 1 4-4h16a4 4 0 0 1 4 4v3M8 54h4M84 54h4M56 32h8'),
    part(panel, 'background.primary'),
    button(x, y, 2.5),
  ]);
}

/**
 * `display` is laid on the body before the two ovals and the button. In the middle it has room
 * down to about y = 35, since the button's ring begins there; the ovals start at 46, just below
 * that ring.
 */
function bodyScales(display: Layer[]) {
  return appliance([
    part('M22 10h52a12 12 0 0 1 12 12v52a12 12 0 0 1-12 12H22a12 12 0 0 1-12-12V22a12 12 0 0 1 12-12z'),
    ...display,
    part('M36 46c5 0 6 6 6 12s-1 16-6 16-6-10-6-16 1-12 6-12z', 'content.onSurface'),
    part('M60 46c5 0 6 6 6 12s-1 16-6 16-6-10-6-16 1-12 6-12z', 'content.onSurface'),
    button(48, 40, 2),
  ]);
}
