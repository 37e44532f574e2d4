/*
 * Shows the steps that came with the route, so it requests nothing itself.
 */
import {RecipeSteps} from '@/pages/recipe-steps';
import type {OfBook, RecipeRoutes} from './routes';
import {useReturn} from './use-return';

type Props = OfBook & RecipeRoutes['RecipeSteps'];

export const RecipeStepsConnector = ({DescriptionList, deviceHomeScreen}: Props) => {
  const returnWith = useReturn(deviceHomeScreen);
  // The wrapper drops whatever the page passes to its handler, which `returnWith` would otherwise
  // take for presets.
  return <RecipeSteps descriptionList={DescriptionList} onReturn={() => returnWith()} />;
};
