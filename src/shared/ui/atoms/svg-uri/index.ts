export {SvgUri, type SvgUriProps} from './svg-uri';
