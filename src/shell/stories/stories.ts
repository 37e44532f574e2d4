import type {ComponentType} from 'react';

export type Args = Record<string, unknown>;

type ArgTypes = Record<string, {action?: string; options?: readonly unknown[]}>;

type StoryModule = {
  default: {title: string; args?: Args; argTypes?: ArgTypes};
  [name: string]: unknown;
};

export type Story = {
  /** The story's file below src, without its ending. */
  file: string;
  /** What the file exports it as. */
  name: string;
  title: string;
  args: Args;
  argTypes: ArgTypes;
  View: ComponentType<Args>;
};

type Context = {keys(): string[]; (key: string): StoryModule};

// The bundler reads this call as it stands: plain values only.
const files: Context = require.context('../..', true, /\.stories\.tsx$/);

/** Every story that lies beside its component, in the order of their files. */
export const stories: Story[] = files.keys().flatMap(key => {
  const {default: about, ...exported} = files(key);
  return Object.entries(exported).map(([name, View]) => ({
    file: key.replace('./', '').replace('.stories.tsx', ''),
    name,
    title: about.title,
    args: about.args ?? {},
    argTypes: about.argTypes ?? {},
    View: View as Story['View'],
  }));
});
