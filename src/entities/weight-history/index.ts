export * from './requests';
export {judgeBody, judgeWeight, type Weighing} from './weighing';
export {useWeightHistoryItem, useWeightHistoryList, type WeightHistoryItem} from './weight-history';
