/*
 * Keeps a modal's content clear of the device's insets, either as it stands or in a scroll view
 * whose touches are held back from the modal's own drag.
 */
import type {ReactNode} from 'react';
import {ScrollView, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {ModalTouchableHack} from './modal-touchable-hack';

export type ModalBodyProps = {
  scrollable?: boolean;
  /** Of the scrolling body. */
  sx?: SpacingProps;
  children?: ReactNode;
};

export const ModalBody = ({scrollable = false, sx = {}, children}: ModalBodyProps) => {
  const {bottom, left, right} = useSafeAreaInsets();
  // Here `sx` has no effect, and a drag on the children still reaches the modal's swipe.
  if (!scrollable)
    return <View style={{marginBottom: bottom, marginLeft: left, marginRight: right}}>{children}</View>;
  return (
    <ScrollView
      {...resolveStyleProps(sx)}
      contentContainerStyle={{paddingBottom: bottom, paddingLeft: left, paddingRight: right}}
    >
      <ModalTouchableHack>{children}</ModalTouchableHack>
    </ScrollView>
  );
};
