export {Shield} from './shield';
export {ShieldOfRows} from './shield-of-rows';
