export {FeedPortions, type FeedPortionsProps, MAX_PORTIONS} from './feed-portions';
