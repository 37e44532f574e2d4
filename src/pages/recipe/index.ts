export {Loading} from './ui/loading';
export {Recipe} from './ui/recipe';
