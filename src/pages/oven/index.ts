export {LightButton} from './ui/light-button';
export {Oven} from './ui/oven-page/oven';
