/*
 * Shows the steps of a recipe, several and one alone. The two steps are given in reverse to show
 * the sorting, and only the first has a picture.
 */
import type {ComponentProps} from 'react';
import {RecipeSteps} from './recipe-steps';

type Props = ComponentProps<typeof RecipeSteps>;

export default {
  title: 'widgets/RecipeSteps',
  component: RecipeSteps,
  args: {
    descriptionList: [
      {NumberStep: 2, Description: 'Варите на слабом огне.'},
      {NumberStep: 1, Description: 'Нарежьте овощи.', Media: [{Url: '/web/dishes/dish/step-1.svg'}]},
    ],
  },
};

export const RecipeStepsStory = (args: Props) => <RecipeSteps {...args} />;
export const OneStepStory = () => <RecipeSteps descriptionList={[{Description: 'Залейте кипятком.'}]} />;
