import type {AccessibilityActionEvent} from 'react-native';

type Direction = 1 | -1;

/** The props that let arrow keys and a screen reader move a value up (1) or down (-1). */
export const adjustable = (step: (direction: Direction) => void) => ({
  accessible: true,
  tabIndex: 0 as const,
  accessibilityActions: Object.keys(actions).map(name => ({name})),
  onAccessibilityAction: ({nativeEvent}: AccessibilityActionEvent) => {
    const direction = actions[nativeEvent.actionName];
    if (direction) step(direction);
  },
  onKeyDown: (event: {key: string; preventDefault(): void}) => {
    const direction = keys[event.key];
    if (!direction) return;
    event.preventDefault(); // the page would scroll
    step(direction);
  },
});

const actions: Record<string, Direction> = {increment: 1, decrement: -1};
const keys: Record<string, Direction> = {ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1};
