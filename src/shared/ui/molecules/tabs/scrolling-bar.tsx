import {Children, type ReactNode, useCallback, useEffect, useRef} from 'react';
import {type LayoutRectangle, ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';
import {useHasSettled} from '@/shared/lib/use-has-settled';
import {Shield} from '../../atoms';

type Props = {
  /** The child that the bar scrolls to: when it first shows, and whenever this changes. */
  shownIndex?: number;
  /** Room before the first and after the last child. */
  start: number;
  end: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const ScrollingBar = ({shownIndex, start, end, style, children}: Props) => {
  const bar = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  const scrollTo = useCallback((index = -1) => {
    const place = places.current[index];
    if (!place || !barWidth.current) return;
    // In the middle, so that its neighbours on both sides can be pressed.
    bar.current?.scrollTo({x: Math.max(0, place.x + (place.width - barWidth.current) / 2), animated: true});
  }, []);
  useEffect(() => scrollTo(shownIndex), [scrollTo, shownIndex]);
  const hasSettled = useHasSettled(shownIndex); // the bar brings another child under the finger

  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onLayout={({nativeEvent}) => {
        barWidth.current = nativeEvent.layout.width;
        scrollTo(shownIndex);
      }}
      style={[{flexGrow: 0}, style]}
      contentContainerStyle={{paddingLeft: start, paddingRight: end}}
    >
      {Children.map(children, (child, index) => (
        <View
          onLayout={({nativeEvent}) => {
            places.current[index] = nativeEvent.layout;
            if (index === shownIndex) scrollTo(index);
          }}
        >
          {child}
        </View>
      ))}
      {!hasSettled && <Shield />}
    </ScrollView>
  );
};
