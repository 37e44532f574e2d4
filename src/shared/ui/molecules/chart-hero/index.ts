export {ChartHero} from './chart-hero';
export {getPeriodDate} from './period-date';
