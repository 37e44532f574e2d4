import {programOf, useRecipe} from '@/entities/recipes';
import {useFeatureToggle} from '@/entities/remote-config';
import {Loading, Recipe} from '@/pages/recipe';
import {apiErrorGuard} from '@/shared/api';
import {useHandler, useOnce} from '@/shared/lib/handlers';
import type {OfBook, RecipeRoutes} from './routes';
import {useReturn} from './use-return';

type Props = OfBook & RecipeRoutes['Recipe'];

export const RecipeConnector = ({recipeTranslateId, deviceHomeScreen}: Props) => {
  const returnWith = useReturn(deviceHomeScreen);
  const [canCook] = useFeatureToggle(['is_cooking_recipes_available']);
  const recipe = useRecipe({recipeTranslateId, onError: apiErrorGuard()}).data?.data;
  const program = canCook && recipe ? programOf(recipe) : undefined;
  const onReturn = useHandler(useOnce(() => returnWith(program)));
  return recipe ? (
    <Recipe data={recipe} hasProgram={program !== undefined} onReturn={onReturn} />
  ) : (
    <Loading />
  );
};
