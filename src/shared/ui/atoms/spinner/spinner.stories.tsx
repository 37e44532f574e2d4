/*
 * Storybook page for Spinner. The first story takes its props from the controls, the others fix a
 * variant, at 24 pixels unless they ask for `large`, which is 40.
 */
import {Spinner, type SpinnerProps} from './spinner';

export default {title: 'ui/atoms/spinner', component: Spinner};

export const Accent = (args: SpinnerProps) => <Spinner {...args} />;
export const Monochrome = () => <Spinner variant="accent" />;
export const MonochromeLight = () => <Spinner variant="dark" />;
export const AccentLarge = () => <Spinner variant="light" size="large" />;
export const MonochromeLarge = () => <Spinner variant="accent" size="large" />;
export const MonochromeLightLarge = () => <Spinner variant="dark" size="large" />;
