import {Children, type ReactNode, useCallback, useEffect, useRef} from 'react';
import {ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';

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
  const places = useRef<number[]>([]);
  const scrollTo = useCallback(
    (index?: number) => {
      const place = index === undefined ? undefined : places.current[index];
      if (place !== undefined) bar.current?.scrollTo({x: place - start, animated: true});
    },
    [start],
  );
  useEffect(() => scrollTo(shownIndex), [scrollTo, shownIndex]);

  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[{flexGrow: 0}, style]}
      contentContainerStyle={{paddingLeft: start, paddingRight: end}}
    >
      {Children.map(children, (child, index) => (
        <View
          onLayout={({nativeEvent}) => {
            places.current[index] = nativeEvent.layout.x;
            if (index === shownIndex) scrollTo(index);
          }}
        >
          {child}
        </View>
      ))}
    </ScrollView>
  );
};
