/*
 * Reads one recipe and shows it. On the way back to the device's control page it hands over the
 * recipe's program, if there is one to hand over.
 */
import {programOf, useRecipe} from '@/entities/recipes';
import {useFeatureToggle} from '@/entities/remote-config';
import {Loading, Recipe} from '@/pages/recipe';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {useHandler} from '@/shared/lib/handlers';
import {LoadingPageTemplate} from '@/shared/ui/templates';
import type {OfBook, RecipeRoutes} from './routes';
import {useReturn} from './use-return';

type Props = OfBook & RecipeRoutes['Recipe'];

export const RecipeConnector = ({recipeTranslateId, deviceHomeScreen}: Props) => {
  const returnWith = useReturn(deviceHomeScreen);
  const [canCook] = useFeatureToggle(['is_cooking_recipes_available']);
  const read = useRecipe({recipeTranslateId, onError: apiErrorGuard()});
  const {onRetry} = useWait(read);
  const recipe = read.data?.data;
  // Undefined when the feature is off, when the recipe is not read yet or when `programOf` gives
  // nothing. The page is then told that there is no program, and the way back carries no presets.
  const program = canCook && recipe ? programOf(recipe) : undefined;
  const onReturn = useHandler(() => returnWith(program));
  // A recipe that was read stays on the screen even if a later read fails. Without one, `onRetry`
  // decides between the page that offers another try and plain loading.
  if (recipe) return <Recipe data={recipe} hasProgram={program !== undefined} onReturn={onReturn} />;
  return onRetry ? <LoadingPageTemplate backgroundColor="additional" onRetry={onRetry} /> : <Loading />;
};
