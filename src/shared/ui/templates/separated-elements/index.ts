export {SeparatedElements, type SeparatedElementsProps} from './separated-elements';
