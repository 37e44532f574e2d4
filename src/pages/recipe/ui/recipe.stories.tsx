/*
 * Shows the recipe page with a full recipe, with an empty one, and its loading screen. The full
 * sample holds edge cases: a name too long for a line, protein without fat or carbohydrates, an
 * ingredient with amount 0 and no measure, and a step without a photo.
 */
import {Loading} from './loading';
import {Recipe, type RecipeProps} from './recipe';

export default {
  title: 'pages/Recipe',
  component: Recipe,
  args: {
    hasProgram: true,
    data: {
      Name: 'Рагу из тыквы с очень длинным названием, которое не помещается в строку',
      Media: [{Url: '/web/dishes/dish/plate-1.svg'}],
      ComplexityName: 'Простой рецепт',
      protein: 2.3,
      kkal: 80,
      countportion: 4,
      cookingtimeminute: 45,
      IngredientList: [
        {Ingredient: 'Тыква', Amount: 400, Measure: 'г'},
        {Ingredient: 'Соль', Amount: 0},
      ],
      DescriptionList: [
        {NumberStep: 1, Description: 'Нарежьте.', Media: [{Url: '/web/dishes/dish/step-1.svg'}]},
        {NumberStep: 2, Description: 'Потушите.'},
      ],
    },
  },
  argTypes: {onReturn: {action: 'onReturn'}},
};

export const RecipeStory = (args: RecipeProps) => <Recipe {...args} />;
/**
 * The overrides stand after the spread so that they win over the shared args. The page must manage
 * with a recipe that has no fields.
 */
export const EmptyRecipeStory = (args: RecipeProps) => <Recipe {...args} data={{}} hasProgram={false} />;
export const LoadingStory = () => <Loading />;
