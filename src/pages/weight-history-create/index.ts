export {WeightHistoryCreate} from './ui/weight-history-create';
