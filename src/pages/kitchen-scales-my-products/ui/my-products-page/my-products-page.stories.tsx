/*
 * Storybook entry for the page frame; setting the header button does nothing, and no list is
 * inside.
 */
import {noop} from '@/shared/lib/handlers';
import {MyProductsPage, type MyProductsPageProps} from './my-products-page';

export default {
  title: 'ui/pages/kitchen-scales/MyProductsPage',
  component: MyProductsPage,
  args: {setHeaderButton: noop},
};

export const MyProductsPageStory = (args: MyProductsPageProps) => <MyProductsPage {...args} />;
