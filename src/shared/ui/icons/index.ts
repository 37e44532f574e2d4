import {icons} from './icons';

export type {IconComponent, IconName} from './icons';

export {findIcon, icons} from './icons';
export type {IconProps} from './picture';

// The icons that screens draw by themselves; all others go by name.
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
