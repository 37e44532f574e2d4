export {StatCard, type StatCardProps} from './stat-card';
export {StatRow} from './stat-row';
