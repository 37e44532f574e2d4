import {interpolate} from 'react-native-reanimated';

export const actionWidth = 104;

/**
 * Where the action's label stands, from its place at the row's right end. It comes in from the right as the row opens,
 * waits there, and past the threshold (in widths of the action) travels with the row's edge.
 */
export function labelOffset(dragX: number, threshold: number) {
  'worklet';
  const edge = -actionWidth * threshold;
  return interpolate(
    dragX,
    [edge - 1, edge, edge + 1, -actionWidth, 0],
    [edge - 1 + actionWidth, edge + actionWidth, 0, 0, 40],
  );
}
