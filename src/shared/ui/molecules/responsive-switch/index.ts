export {ResponsiveSwitch, type ResponsiveSwitchProps} from './responsive-switch';
