import {circle, type Drawing, info, ink, signAt} from './drawing';
import {solids} from './signs';

const hands = 'M10.500 3.500h2.600v8l5.800 3.400-1.300 2.200-7.100-4.200z';
const power =
  'M17.160 5.630A9 9 0 1 1 6.840 5.630L8.440 7.920A6.200 6.200 0 1 0 15.560 7.920zM10.600 2h2.800v9h-2.800z';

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

function disc(d: string, {size = [24, 24], color = ink, sign = 'onColor'}: Look = {}): Drawing {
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
