export {type CaptionProps, CircleOverCard} from './circle-over-card';
