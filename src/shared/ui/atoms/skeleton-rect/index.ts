export {SkeletonCard, SkeletonRect, SkeletonRectRecipes} from './skeleton-rect';
