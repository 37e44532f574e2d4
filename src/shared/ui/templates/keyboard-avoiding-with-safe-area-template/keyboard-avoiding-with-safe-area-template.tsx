import {type ReactNode, useRef, useState} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useHeaderHeight} from '@/shared/lib/navigation';
import {useTheme} from '../../theme';

/** The frame of pages with text fields: they stay above the keyboard, which Android lays over the app as iOS does. */
export const KeyboardAvoidingWithSafeAreaTemplate = ({children}: {children?: ReactNode}) => {
  const root = useRef<View>(null);
  const [top, setTop] = useState(useHeaderHeight());
  // As the keyboard's place is told. Android's `measureInWindow` counts from below the status bar.
  const measure = () => root.current?.measure((_x, _y, _width, _height, _pageX, pageY) => setTop(pageY));
  const backgroundColor = useTheme().palette.background.primary;
  return (
    <View ref={root} onLayout={measure} style={[styles.fill, {backgroundColor}]}>
      <SafeAreaView edges={['bottom']} style={styles.fill}>
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </View>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
