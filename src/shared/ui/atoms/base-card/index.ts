export {BaseCard, type BaseCardProps} from './base-card';
