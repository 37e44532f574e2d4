export {type Iron, newIron, reduceIron} from './iron';
export {type IronDirection, type IronPageStatus, statusHeaderMap, useIronParameters} from './states';
export {IronStatus} from './ui/iron-status/iron-status';
