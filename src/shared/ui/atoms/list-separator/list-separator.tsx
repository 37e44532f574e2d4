/*
 * An empty view that takes its room from spacing props alone.
 */
import {View} from 'react-native';
import {resolveStyleProps, type SpacingProps} from '../../style-props';

export const ListSeparator = (props: SpacingProps) => <View {...resolveStyleProps(props)} />;
