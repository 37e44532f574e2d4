/*
 * Collects the story files into one flat list, in which each story is a component that needs no
 * props. A file's default export gives the title and args, and each of its other exports becomes a
 * story.
 */
import type {ComponentType} from 'react';

export type Story = {
  /** The story file's path below src, and the story's export name. */
  path: string;
  title: string;
  View: ComponentType;
};

type StoryModule = {
  default: {title: string; args?: object; argTypes?: Record<string, {action?: string}>};
  [name: string]: unknown;
};

type Context = {keys(): string[]; (key: string): StoryModule};

// The bundler reads this call as it stands: plain values only.
const files: Context = require.context('../..', true, /\.stories\.tsx$/);

export const stories: Story[] = files.keys().flatMap(file => {
  const {default: about, ...exported} = files(file);
  // The callbacks are spread last, so they replace an arg of the same name.
  const args = {...about.args, ...loggingCallbacks(about.argTypes)};
  return Object.entries(exported).map(([name, View]) => ({
    path: `${file.replace('./', '').replace('.stories.tsx', '')}/${name}`,
    title: about.title,
    View: withArgs(View as ComponentType, args),
  }));
});

function loggingCallbacks(argTypes: StoryModule['default']['argTypes'] = {}) {
  // An argType without an action gets no callback. With {onPress: {action: 'pressed'}} the
  // component gets an onPress that prints 'pressed' and the values it was called with.
  const actions = Object.entries(argTypes).filter(([, {action}]) => action);
  return Object.fromEntries(
    actions.map(([arg, {action}]) => [arg, (...values: unknown[]) => console.log(action, ...values)]),
  );
}

function withArgs(View: ComponentType, args: object) {
  return () => <View {...args} />;
}
