export {WeightHistoryUpdate} from './ui/weight-history-update';
