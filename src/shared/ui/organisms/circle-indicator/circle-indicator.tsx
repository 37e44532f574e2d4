import {Box, Icon, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {Dial, type DialProps, INSIDE_HORIZONTAL_PADDING, indicatorLook as look, useDial} from '../arc-dial';

export type CircleIndicatorProps = DialProps & {
  hideCurrentValue?: boolean;
  /** The unit. */
  valueType?: string;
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
      <Box position="absolute" style={{pointerEvents: 'none', transform: [{translateY: -18}]}}>
        {isNeedUmbrella && <Icon name="IconUmbrella" color="disable" size={12} />}
        {isNeedWaterLevel && <Icon name="IconWaterLevel" color="disable" size={10} />}
      </Box>
      <Box position="absolute" style={{pointerEvents: 'none'}}>
        {(disabled || !hideCurrentValue) && (
          <Typography variant="title1" color={color}>
            {disabled ? '0°C' : `${currentValue}${valueType}`}
          </Typography>
        )}
      </Box>
      <Box position="absolute" bottom="8%" left="17%">
        <Typography variant="label" color={color}>{`   ${minValue} `}</Typography>
      </Box>
      <Box position="absolute" bottom="8%" right="14%">
        <Typography variant="label" color={color}>{`${maxValue}    `}</Typography>
      </Box>
    </Box>
  );
};
