import {useWindowDimensions, View} from 'react-native';
import {useTheme} from '../../theme';

type FakeBackgroundProps = {height?: number; color?: string};

/** Gives the area that over-scrolling uncovers above the content the content's own colour. */
export const FakeBackground = (props: FakeBackgroundProps) => <Filler {...props} edge="bottom" />;

/** The same below the content. */
export const FakeBackgroundBottom = (props: FakeBackgroundProps) => <Filler {...props} edge="top" />;

/** Touches its parent from outside: its own `edge` lies on the parent's opposite one. */
const Filler = ({height, color, edge}: FakeBackgroundProps & {edge: 'top' | 'bottom'}) => {
  const {background} = useTheme().palette;
  const window = useWindowDimensions();
  return (
    <View
      style={{
        position: 'absolute',
        zIndex: -1,
        [edge]: '100%',
        width: '100%',
        height: height || window.height,
        backgroundColor: color ?? background.primary,
      }}
    />
  );
};
