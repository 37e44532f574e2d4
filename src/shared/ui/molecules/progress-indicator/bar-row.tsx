import type {ReactNode} from 'react';
import {View} from 'react-native';

export type BarRowProps = {
  count?: number;
  /** Of one bar. */
  itemWidth?: number;
  /** Of a bar at rest. */
  itemHeight?: number;
  /** Room for a bar beside its width. */
  itemsOffset?: number;
  /** How many times its height a bar may stretch. */
  topScale?: number;
};

/** The measures of a row and of its bars. */
export const measuresOf = ({
  count = 8,
  itemWidth = 10,
  itemHeight = 3,
  itemsOffset = 4,
  topScale = 4,
}: BarRowProps) => ({
  count,
  topScale,
  bar: {width: itemWidth, height: itemHeight},
  row: {width: (itemWidth + itemsOffset) * count, height: itemHeight * topScale},
});

/** Spreads its bars over a row. */
export const BarRow = ({size, children}: {size: {width: number; height: number}; children: ReactNode}) => (
  <View style={{...size, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center'}}>
    {children}
  </View>
);
