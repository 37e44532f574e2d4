/*
 * Storybook entry for the page: no product names are taken, and setting the header button does
 * nothing.
 */
import {noop} from '@/shared/lib/handlers';
import {MyProductsDetailPage, type MyProductsDetailPageProps} from './my-products-detail-page';

export default {
  title: 'MyProductsDetailPage',
  component: MyProductsDetailPage,
  args: {productNames: [], setHeaderButton: noop},
};

export const MyProductsDetailPageStory = (args: MyProductsDetailPageProps) => (
  <MyProductsDetailPage {...args} />
);
