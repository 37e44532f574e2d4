export {NotLoaded} from './not-loaded';
