import type {RecipeDetails, RecipeStepDescription} from '@/shared/api';

/** By number; one without compares equal to any other. */
export const inOrder = (steps: RecipeStepDescription[] = []) =>
  [...steps].sort((a, b) => Number(a.NumberStep) - Number(b.NumberStep) || 0);

/** The program that cooks the recipe, as its first step in the cloud's order has it. */
export const programOf = ({DescriptionList}: RecipeDetails) => DescriptionList?.[0]?.Presets?.[0];
