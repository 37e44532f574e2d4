export {SkeletonCard, SkeletonRect, type SkeletonRectProps, SkeletonRectRecipes} from './skeleton-rect';
