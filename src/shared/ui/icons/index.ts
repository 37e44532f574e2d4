import {iconOf} from './icons';

// Screens draw an icon by its name with the atom `Icon`. Where a name comes from outside, `findIcon` tells whether
// there is such an icon; `icons` is for names written in the code.
export {icons} from './all-icons';
export type {IconName} from './icons';
export {findIcon} from './icons';
export type {IconProps} from './picture';

// The icons that are also drawn without the atom.
export const IconArrowDownOff = iconOf('IconArrowDownOff');
export const IconArrowLeftRight = iconOf('IconArrowLeftRight');
export const IconCheckboxActive = iconOf('IconCheckboxActive');
export const IconCheckboxDisabled = iconOf('IconCheckboxDisabled');
export const IconCheckOff = iconOf('IconCheckOff');
export const IconCheckOffAll = iconOf('IconCheckOffAll');
export const IconCheckOnAll = iconOf('IconCheckOnAll');
export const IconConnectionOnboarding = iconOf('IconConnectionOnboarding');
export const IconCorvaneC = iconOf('IconCorvaneC');
export const IconDot = iconOf('IconDot');
export const IconFilter = iconOf('IconFilter');
export const IconHeater = iconOf('IconHeater');
export const IconInformationInfoRound = iconOf('IconInformationInfoRound');
export const IconIronBottom = iconOf('IconIronBottom');
export const IconIronLeft = iconOf('IconIronLeft');
export const IconIronRight = iconOf('IconIronRight');
export const IconIronTop = iconOf('IconIronTop');
export const IconNetworkMarkOn = iconOf('IconNetworkMarkOn');
export const IconPotArrow = iconOf('IconPotArrow');
export const IconStarOn = iconOf('IconStarOn');
