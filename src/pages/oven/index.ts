export {LightButton, type LightButtonProps} from './ui/light-button';
export {Oven} from './ui/oven-page/oven';
