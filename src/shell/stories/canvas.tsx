import {memo} from 'react';
import {CrashBoundary} from '@/shared/lib/crash-boundary';
import {Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import type {Args, Story} from './stories';

type Props = {story: Story; args: Args; callbacks: Args};

/**
 * The story itself. What it can't draw with the values that it's given, it may with others. A logged call doesn't draw
 * it again: some components call at each drawing.
 */
export const Canvas = memo(({story, args, callbacks}: Props) => (
  <CrashBoundary
    instead={(error, tryAgain) => (
      <>
        <Typography variant="text1">{String(error)}</Typography>
        <Button onPress={tryAgain}>Try again</Button>
      </>
    )}
  >
    <story.View {...args} {...callbacks} />
  </CrashBoundary>
));
