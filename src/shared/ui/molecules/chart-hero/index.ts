export {ChartHero, type ChartHeroProps} from './chart-hero';
export {getPeriodDate} from './period-date';
