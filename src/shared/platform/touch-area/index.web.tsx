/*
 * Widens what can be pressed by an empty view that reaches past its parent's edges.
 */
import {View} from 'react-native';
import type {TouchAreaProps} from './types';

export const TouchArea = ({hitSlop}: TouchAreaProps) => {
  if (!hitSlop) return null;
  const all = typeof hitSlop === 'number' ? hitSlop : 0;
  // 8 gives -8 on all four sides; {top: 10} gives -10 above and 0 elsewhere.
  const {top = all, right = all, bottom = all, left = all} = typeof hitSlop === 'number' ? {} : hitSlop;
  return <View style={{position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left}} />;
};
