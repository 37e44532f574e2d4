import type {ReactNode} from 'react';
import {View} from 'react-native';
import {type SharedValue, useDerivedValue} from 'react-native-reanimated';
import {Svg} from 'react-native-svg';
import {AnimatedDot, Arc} from '../../atoms';
import {useTheme} from '../../theme';
import {AnimatedArc} from './animated-arc';
import {type Frame, pointAt, ROTATION} from './frame';

type GaugeProps = {
  frame: Frame;
  strokeWidth: number;
  /** The angle up to which the track is red; a dot marks its head. */
  reached: SharedValue<number>;
  dot: {size: number; color?: string};
  /** Shows the track without the red arc and its dot. */
  isBlank?: boolean;
  /** What lies on the track, under the red arc: vector shapes in the drawing before its turn. */
  children?: ReactNode;
  /** What lies above all. */
  cursor?: ReactNode;
};

/** A track of three quarters of a circle, open at the bottom, red from its low end up to a moving angle. */
export const Gauge = ({frame, strokeWidth, reached, dot, isBlank, children, cursor}: GaugeProps) => {
  const {content, colors} = useTheme().palette;
  const head = useDerivedValue(() => pointAt(reached.value, frame));
  const {size, center, radius} = frame;
  return (
    <View style={{width: size, height: size, transform: [{rotate: `${ROTATION}deg`}]}}>
      <Svg width={size} height={size}>
        <Arc
          center={center}
          R={radius}
          start={Math.PI / 2}
          end={0}
          strokeWidth={strokeWidth}
          color={content.surface}
        />
        {children}
        {!isBlank && (
          <AnimatedArc frame={frame} span={reached} strokeWidth={strokeWidth} color={colors.red.main} />
        )}
      </Svg>
      {!isBlank && <AnimatedDot pos={head} {...dot} />}
      {cursor}
    </View>
  );
};
