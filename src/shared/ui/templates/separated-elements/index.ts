export {SeparatedElements} from './separated-elements';
