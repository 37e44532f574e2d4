/*
 * Shows the category page in Storybook with three sample categories, whose index serves as id,
 * picture number and recipe count alike; presses are logged as actions.
 */
import {Category, type CategoryProps} from './category';

export default {
  title: 'pages/RecipeCategory',
  component: Category,
  args: {
    data: ['Первые блюда', 'Вторые блюда', 'Каши, плов и всё из крупы'].map((Name, index) => ({
      ID: index,
      Name,
      PreviewMediaUrl: `/web/dishes/dish/choice-${index}.svg`,
      RecipeCount: index,
    })),
  },
  argTypes: {onPressItem: {action: 'onPressItem'}},
};

export const CategoryStory = (args: CategoryProps) => <Category {...args} />;
