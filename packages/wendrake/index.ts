export {WendrakeConfiguration} from './core/configuration';
export type {WendrakeApp} from './core/host';
export {WendrakeWrapper} from './wendrake-wrapper';
