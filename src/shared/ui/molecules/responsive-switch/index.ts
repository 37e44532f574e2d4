export {ResponsiveSwitch} from './responsive-switch';
