import {type ReactNode, useEffect, useEffectEvent} from 'react';
import {
  type DimensionValue,
  type GestureResponderEvent,
  Modal as ModalWindow,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import {GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {useIsOnTop} from '@/shared/lib/navigation';
import {useHasSettled} from '@/shared/lib/use-has-settled';
import {backButton} from '@/shared/platform/back-button';
import {drags} from '@/shared/platform/drags';
import {Shield} from '../../atoms';
import {HeldContext} from './modal-touchable-hack';
import {type SwipeListeners, useSwipe} from './use-swipe';

export type ModalProps = SwipeListeners & {
  isVisible: boolean;
  backdropOpacity?: number;
  swipeEnabled?: boolean;
  maxModalHeight?: DimensionValue;
  onBackdropPress?: () => void;
  /** Android's back button; the browser's, or Escape. */
  onBackButtonPress?: () => void;
  onTouchStart?: (event: GestureResponderEvent) => void;
  'aria-label'?: string;
  children?: ReactNode;
};

/**
 * A window over the whole screen whose content rises from the lower edge. It closes only when its owner says so, and is out
 * of sight while a pressed notice has laid another page over its own.
 */
export const Modal = ({
  isVisible: isOpen,
  backdropOpacity = 0.5,
  swipeEnabled = true,
  maxModalHeight = '80%',
  onBackdropPress,
  onBackButtonPress,
  onTouchStart,
  'aria-label': label,
  children,
  ...swipeListeners
}: ModalProps) => {
  const isVisible = useIsOnTop() && isOpen;
  const height = useSharedValue(0);
  const {offset, isHeld, gesture} = useSwipe(swipeEnabled, height, swipeListeners);
  const shown = useEntry(isVisible, () => {
    offset.value = 0;
  });
  // The second tap of a double tap must not choose what has just come up, nor reach the page that has just come back.
  const hasSettled = useHasSettled(isVisible);
  const goBack = useEffectEvent(() => {
    onBackButtonPress?.();
    return true;
  });
  // Android tells the window itself.
  useEffect(() => (isVisible ? backButton.onPress(() => goBack()) : undefined), [isVisible]);
  const dimmed = useAnimatedStyle(() => ({opacity: shown.value * backdropOpacity}));
  const moved = useAnimatedStyle(() => ({
    // Out of sight until it has been measured.
    transform: [{translateY: offset.value + (1 - shown.value) * (height.value || 10000)}],
  }));
  return (
    <ModalWindow
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isVisible || !hasSettled}
      onRequestClose={onBackButtonPress}
      aria-label={label}
    >
      <GestureHandlerRootView style={styles.fill}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <View style={styles.screen} onTouchStart={onTouchStart}>
            <GestureDetector gesture={gesture}>
              <Animated.View
                ref={drags.keepFromPage}
                style={[{maxHeight: maxModalHeight}, moved]}
                onLayout={({nativeEvent}) => {
                  height.value = nativeEvent.layout.height;
                }}
              >
                <HeldContext value={isHeld}>{children}</HeldContext>
              </Animated.View>
            </GestureDetector>
            <Animated.View style={[styles.backdrop, dimmed]}>
              <Pressable role="button" aria-label="Закрыть" style={styles.fill} onPress={onBackdropPress} />
            </Animated.View>
            {!(isVisible && hasSettled) && <Shield />}
          </View>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </ModalWindow>
  );
};

/** Brings the content in (`shown` goes to 1) and out again. */
const useEntry = (isVisible: boolean, onEnter: () => void) => {
  const shown = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: enters when it becomes visible, not on other renders
  useEffect(() => {
    if (isVisible) onEnter();
    shown.value = withTiming(isVisible ? 1 : 0, {duration: 250});
  }, [isVisible]);
  return shown;
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  screen: {flex: 1, justifyContent: 'flex-end'},
  // Behind the panel, though it comes after it for whoever goes through the modal by keyboard.
  backdrop: {...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: '#000000'},
});
