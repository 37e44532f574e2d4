import {useState} from 'react';
import {type DimensionValue, StyleSheet, View} from 'react-native';
import {Picture} from '@/shared/platform/picture';
import {SkeletonRectRecipes} from '../../atoms';
import {useTheme} from '../../theme';

type FastImgContainerProps = {
  /** Without one the box stays empty. */
  uri?: string;
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
};

/** A picture from an address, kept for the next time. A placeholder covers its box until the picture is there. */
export const FastImgContainer = ({uri, width, height, borderRadius = 0}: FastImgContainerProps) => {
  const {background} = useTheme().palette;
  const [settledUri, setSettledUri] = useState<string>();
  return (
    <View style={{width, height, borderRadius, overflow: 'hidden'}}>
      {uri && <Picture uri={uri} style={StyleSheet.absoluteFill} onLoadEnd={() => setSettledUri(uri)} />}
      {uri && settledUri !== uri && (
        <SkeletonRectRecipes backgroundColor={background.primary} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
};
