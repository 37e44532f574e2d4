/*
 * Makes the row and the column containers from one factory, with padding counted in steps of 8.
 */
import {View, type ViewProps, type ViewStyle} from 'react-native';

const UNIT = 8;

type Sides = {left?: number; right?: number; top?: number; bottom?: number};

type Props = ViewProps &
  Pick<ViewStyle, 'alignItems' | 'justifyContent' | 'flex'> & {
    /** Inner space in units of 8. */
    spacing?: number | Sides;
  };

export const getPaddings = (spacing?: number | Sides): ViewStyle => {
  // Without spacing no padding key is set at all. A number pads the four sides alike, 2 giving 16;
  // with sides, those left out count as 0.
  if (spacing === undefined) return {};
  if (typeof spacing === 'number') return {padding: UNIT * spacing};
  const {left = 0, right = 0, top = 0, bottom = 0} = spacing;
  return {
    paddingLeft: UNIT * left,
    paddingRight: UNIT * right,
    paddingTop: UNIT * top,
    paddingBottom: UNIT * bottom,
  };
};

/**
 * The caller's style comes after the paddings and can override them.
 */
const along =
  (flexDirection: 'row' | 'column') =>
  ({alignItems, justifyContent, flex, spacing, style, ...rest}: Props) => (
    <View
      style={[{flexDirection, alignItems, justifyContent, flex}, getPaddings(spacing), style]}
      {...rest}
    />
  );

export const Layout = {Row: along('row'), Cal: along('column')};
