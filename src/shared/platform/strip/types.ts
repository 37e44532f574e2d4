import type {ScrollViewProps} from 'react-native';

/** Makes a horizontal list one that fingers draw along. Whoever has a mouse instead gets a bar below it. */
export type Strip = Pick<ScrollViewProps, 'showsHorizontalScrollIndicator' | 'testID'>;
