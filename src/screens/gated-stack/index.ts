export {type ControlPageProps, controlPage} from './control-page';
export {deviceStack} from './device-stack';
export {GatedStack} from './gated-stack';
export {type RecipesOfDevice, recipesRow} from './recipes-row';
