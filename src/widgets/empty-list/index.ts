export {EmptyList} from './empty-list';
