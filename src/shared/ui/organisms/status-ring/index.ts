export {formatTimer} from './format-timer';
export {GaugeStatus} from './gauge-status';
export {StatusCard, type StatusCardProps} from './status-card';
