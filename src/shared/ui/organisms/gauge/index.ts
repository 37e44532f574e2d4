export {AnimatedArc} from './animated-arc';
export * from './frame';
export {Gauge} from './gauge';
