import {chooseOnly} from '@/entities/recipes';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import type {RecipeRoutes} from './routes';

/** Each opens the list with this one thing chosen, whatever was before. */
export const useChoice = () => {
  const {to} = useMove<RecipeRoutes>();
  const list = (choice: Parameters<typeof chooseOnly>[0]) => {
    chooseOnly(choice);
    to('RecipesList');
  };
  return {
    listCategory: useHandler((id: number) => list({categories: [id]})),
    listCookingTag: useHandler((id: number) => list({cookingTags: [id]})),
  };
};
