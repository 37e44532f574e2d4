export {WeighingFailed, WeighingPage, type WeighingPageProps} from './weighing-page';
