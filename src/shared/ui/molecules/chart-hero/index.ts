export {ChartHero, type ChartHeroProps} from './chart-hero';
