export {FastImgContainer, type FastImgContainerProps} from './fast-img-container';
