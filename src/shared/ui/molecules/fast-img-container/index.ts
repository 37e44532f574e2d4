export {FastImgContainer} from './fast-img-container';
