import {programOf, useRecipe} from '@/entities/recipes';
import {useFeatureToggle} from '@/entities/remote-config';
import {Loading, Recipe} from '@/pages/recipe';
import {apiErrorGuard, isTemporary} from '@/shared/api';
import {useHandler} from '@/shared/lib/handlers';
import {StubTemplate} from '@/shared/ui/templates';
import type {OfBook, RecipeRoutes} from './routes';
import {useReturn} from './use-return';

type Props = OfBook & RecipeRoutes['Recipe'];

export const RecipeConnector = ({recipeTranslateId, deviceHomeScreen}: Props) => {
  const returnWith = useReturn(deviceHomeScreen);
  const [canCook] = useFeatureToggle(['is_cooking_recipes_available']);
  const {data, error} = useRecipe({recipeTranslateId, onError: apiErrorGuard()});
  const recipe = data?.data;
  const program = canCook && recipe ? programOf(recipe) : undefined;
  const onReturn = useHandler(() => returnWith(program));
  if (recipe) return <Recipe data={recipe} hasProgram={program !== undefined} onReturn={onReturn} />;
  // The cloud is asked again by itself, but not for what it doesn't have.
  return error && !isTemporary(error) ? <StubTemplate title={'Не удалось\nзагрузить данные'} /> : <Loading />;
};
