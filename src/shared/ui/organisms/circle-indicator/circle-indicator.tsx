/*
 * Draws a dial with its current value in the middle, its limits under the ends of the arc and
 * optional small icons above the value. The props go whole to useDial together with the look,
 * whose size also sets the box and the place of the icons. What lies over the dial takes no
 * touches, so they reach the dial beneath.
 */
import {StyleSheet, View} from 'react-native';
import {Box, Icon, SteadyLetters, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {Dial, type DialProps, INSIDE_HORIZONTAL_PADDING, useDial, useIndicatorLook} from '../arc-dial';

type CircleIndicatorProps = DialProps & {
  /**
   * Has no effect while the indicator is disabled: the text in the middle then shows anyway.
   */
  hideCurrentValue?: boolean;
  /** The unit. */
  valueType?: string;
  /**
   * Both icons share one box above the centre, so setting both flags shows both.
   */
  isNeedUmbrella?: boolean;
  isNeedWaterLevel?: boolean;
};

/** A small gauge of one measured value. */
export const CircleIndicator = ({
  valueType = '%',
  hideCurrentValue,
  isNeedUmbrella,
  isNeedWaterLevel,
  ...props
}: CircleIndicatorProps) => {
  const {minValue, maxValue, currentValue, disabled} = props;
  // The box is as high as `look.size` and wider by the padding on both sides. The icons' offset is
  // a share of the same size: at 100 they move up by 26.
  const look = useIndicatorLook();
  const {dial} = useDial(props, look);
  const color = useTheme().palette.text.disable;
  return (
    <Box
      width={look.size + 2 * INSIDE_HORIZONTAL_PADDING}
      height={look.size}
      alignItems="center"
      justifyContent="center"
    >
      <Dial {...dial} />
      <Box position="absolute" style={{pointerEvents: 'none', transform: [{translateY: -0.26 * look.size}]}}>
        {isNeedUmbrella && <Icon name="IconUmbrella" color="disable" size={12} />}
        {isNeedWaterLevel && <Icon name="IconWaterLevel" color="disable" size={10} />}
      </Box>
      <SteadyLetters most={1}>
        <Box position="absolute" style={{pointerEvents: 'none'}}>
          {(disabled || !hideCurrentValue) && (
            <Typography variant="title1" color={color}>
              {disabled ? '0°C' : `${currentValue}${valueType}`}
            </Typography>
          )}
        </Box>
        <View style={styles.limits}>
          <Typography variant="label" color={color} flex={1} textAlign="center">
            {minValue}
          </Typography>
          <Typography variant="label" color={color} flex={1} textAlign="center">
            {maxValue}
          </Typography>
        </View>
      </SteadyLetters>
    </Box>
  );
};

/**
 * Kept outside the component, so the styles are made once and not on each render.
 */
const styles = StyleSheet.create({
  // Each below its end of the arc, where there is room for three digits on the narrowest phone.
  limits: {position: 'absolute', bottom: -5, width: '100%', flexDirection: 'row', pointerEvents: 'none'},
});
