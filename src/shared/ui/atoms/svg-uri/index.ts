export {SvgUri} from './svg-uri';
