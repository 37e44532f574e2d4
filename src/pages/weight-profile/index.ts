export {type ProfileFacts, WeightProfile} from './ui/weight-profile';
