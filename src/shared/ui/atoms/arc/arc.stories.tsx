/*
 * Shows an arc with adjustable arguments on a themed background.
 */
import {Svg} from 'react-native-svg';
import {useTheme} from '../../theme';
import {Arc, type ArcProps} from './arc';

/**
 * The stroke just fits the drawing: 101 + 16 / 2 = 109, half of 218. It sweeps 1.25π, more than
 * half a turn.
 */
export default {
  title: 'ui/atoms/Arc',
  component: Arc,
  args: {
    center: {x: 109, y: 109},
    R: 101,
    start: Math.PI / 4,
    end: 1.5 * Math.PI,
    strokeWidth: 16,
    color: '#E40521',
  },
};

export const ArcStory = (args: ArcProps) => (
  <Svg width={218} height={218} style={{backgroundColor: useTheme().palette.background.additional}}>
    <Arc {...args} />
  </Svg>
);
