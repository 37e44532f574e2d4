export {SkeletonRect, type SkeletonRectProps, SkeletonRectRecipes} from './skeleton-rect';
