export {MultiBaker} from './ui/multi-baker-page/multi-baker';
