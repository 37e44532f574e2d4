export {AllStories} from './all-stories';
