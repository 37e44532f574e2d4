export {Catalogue} from './catalogue';
