export {StatCard} from './stat-card';
export {StatRow} from './stat-row';
