import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {deviceInfo} from '@/shared/platform/device';
import {SteadyLetters, TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';

type FloatingButtonProps = {
  name: string;
  /** Greys the button, which can still be pressed. */
  isDisabled?: boolean;
  onPress?: () => void;
  /** How far above the phone's own buttons it floats, in a container that reaches the screen's lower edge. */
  bottomIos?: number;
  bottomAndroid?: number;
};

/** A wide action over the bottom of a page. */
export const FloatingButton = ({
  name,
  isDisabled,
  onPress,
  bottomIos = 0,
  bottomAndroid = 0,
}: FloatingButtonProps) => {
  const {colors, text} = useTheme().palette;
  const {bottom} = useSafeAreaInsets();
  return (
    <TouchableOpacity
      activeOpacity={0.5}
      onPress={onPress}
      style={{
        position: 'absolute',
        zIndex: 2,
        elevation: 2,
        left: '3.2%',
        right: '3.2%',
        bottom: bottom + (deviceInfo.os === 'ios' ? bottomIos : bottomAndroid),
        minHeight: 56,
        padding: 8,
        borderRadius: 12,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: isDisabled ? text.disable : colors.red.main,
      }}
    >
      <SteadyLetters>
        <Typography variant="button1" textAlign="center" color={text.white}>
          {name}
        </Typography>
      </SteadyLetters>
    </TouchableOpacity>
  );
};
