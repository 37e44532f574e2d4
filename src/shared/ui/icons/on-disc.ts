/*
 * Builds round icons on one pattern: a filled disc with a sign on top, both centred on the canvas.
 * The drawings are plain data made while the module loads; Picture later paints the 'color' layer
 * with the caller's colour or, without one, the drawing's own. The table calls `disc` above its
 * declaration, which works because function declarations are hoisted.
 */
import {circle, type Drawing, info, ink, signAt} from './drawing';
import {solids} from './signs';

const hands = 'M10.5 3.5h2.6v8l5.8 3.4-1.3 2.2-7.1-4.2z';
/**
 * A ring open at the top, with a bar in the gap. Both arcs have their centre at (12, 13), and the
 * ring is as thick as the bar is wide: 9 - 6.2 = 2.8.
 */
const power = 'M17.16 5.63A9 9 0 1 1 6.84 5.63L8.44 7.92A6.2 6.2 0 1 0 15.56 7.92zM10.6 2h2.8v9h-2.8z';

/** Signs on a filled disc. */
export const onDisc = {
  IconArrowDownOn: disc(solids.arrowDown, {color: '#E40521'}),
  IconArrowLeftOn: disc(solids.arrowLeft, {color: '#E40521'}),
  IconArrowRightOn: disc(solids.arrowRight, {color: '#E40521'}),
  IconArrowUpOn: disc(solids.arrowUp, {color: '#E40521'}),
  IconBookOn: disc(solids.book),
  IconBookmarkOn: disc(solids.bookmark),
  IconCheckOn: disc(solids.check, {size: [24, 25]}),
  IconClockFullsize: disc(hands),
  IconInformationAttentionRound: disc(solids.attention),
  IconInformationInfoRound: disc(info),
  IconLightOn: disc(solids.light),
  IconLightningOnOff: disc(solids.lightningOff),
  IconLightningOnOff2: disc(solids.lightningOff, {size: [16, 16]}),
  IconLightningOnOn: disc(solids.lightning),
  IconLightningOnOn2: disc(solids.lightning, {size: [16, 16]}),
  IconLockOnLock: disc(solids.lock),
  IconLockOnOpen: disc(solids.lockOpen),
  IconMathOnMinus: disc(solids.minus),
  IconMathOnPlus: disc(solids.plus),
  IconMessage: disc(solids.message, {color: '#E40521'}),
  IconMoonOn: disc(solids.moon),
  IconPenOn: disc(solids.pen),
  IconPersonOn: disc(solids.account, {color: 'icon.primary'}),
  IconPowerOn: disc(power),
  IconSettingsInside: disc(solids.gear, {sign: 'content.onColor'}),
  IconStarOn: disc(solids.star),
  IconTimeBig: disc(hands, {size: [16, 16]}),
  IconXOn: disc(solids.cross, {size: [24, 25]}),
} satisfies Record<string, Drawing>;

type Look = {size?: readonly [number, number]; color?: string; sign?: string};

/**
 * The default sign paint, 'onColor', changes to ink when the disc is as white as the sign; a
 * palette path such as 'content.onColor' stays as it is.
 */
function disc(d: string, {size = [24, 24], color = ink, sign = 'onColor'}: Look = {}): Drawing {
  // The radius follows the width alone: [24, 25] gives the centre (12, 12.5) and radius 10, [16,
  // 16] gives radius 6.667.
  const [x, y, radius] = [size[0] / 2, size[1] / 2, size[0] / 2.4];
  return {
    size,
    color,
    layers: [
      {d: circle(x, y, radius), fill: 'color'},
      {d, fill: sign, transform: signAt(x, y, radius)},
    ],
  };
}
