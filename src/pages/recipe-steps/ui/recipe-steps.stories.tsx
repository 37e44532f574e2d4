/*
 * Gives the steps page three sample steps, listed as 3, 1, 2 so that their sorting can be seen.
 * One has a photo, and one repeats a sentence 30 times so that its slide has to scroll.
 */
import {RecipeSteps, type RecipeStepsProps} from './recipe-steps';

export default {
  title: 'pages/RecipeSteps',
  component: RecipeSteps,
  args: {
    descriptionList: [
      {NumberStep: 3, Description: 'Подавайте со сметаной.'},
      {NumberStep: 1, Description: 'Нарежьте овощи.', Media: [{Url: '/web/dishes/dish/step-1.svg'}]},
      {NumberStep: 2, Description: 'Варите на слабом огне, пока не станут мягкими. '.repeat(30)},
    ],
  },
  argTypes: {onReturn: {action: 'onReturn'}},
};

export const RecipeStepsStory = (args: RecipeStepsProps) => <RecipeSteps {...args} />;
