export {BlockList, type BlockListProps} from './block-list';
