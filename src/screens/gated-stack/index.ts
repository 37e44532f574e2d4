export {deviceStack} from './device-stack';
export {GatedStack} from './gated-stack';
export {type RecipesOfDevice, recipesRow} from './recipes-row';
