/*
 * Storybook entry with the scroll fixed at 600, beyond the 458 at which the header is fully in
 * place.
 */
import {useSharedValue} from 'react-native-reanimated';
import {Typography} from '@/shared/ui/atoms';
import {AnimatedHeader} from './animated-header';

export default {title: 'ui/pages/kitchen-scales/AnimatedHeader', component: AnimatedHeader};

export const AnimatedHeaderStory = () => (
  <AnimatedHeader pos={useSharedValue(600)} width={375}>
    <Typography variant="h1">Header</Typography>
  </AnimatedHeader>
);
