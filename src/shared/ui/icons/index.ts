import {icons} from './icons';

// Screens draw an icon by its name with the atom `Icon`. Where a name comes from outside, `findIcon` tells whether
// there is such an icon; `icons` is for names written in the code.
export type {IconName} from './icons';
export {findIcon, icons} from './icons';
export type {IconProps} from './picture';

// The icons that are also drawn without the atom.
export const {
  IconArrowDownOff,
  IconArrowLeftRight,
  IconCheckboxActive,
  IconCheckboxDisabled,
  IconCheckOff,
  IconCheckOffAll,
  IconCheckOnAll,
  IconConnectionOnboarding,
  IconCorvaneC,
  IconDot,
  IconFilter,
  IconHeater,
  IconInformationInfoRound,
  IconIronBottom,
  IconIronLeft,
  IconIronRight,
  IconIronTop,
  IconNetworkMarkOn,
  IconPotArrow,
  IconStarOn,
} = icons;
