import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {deviceInfo} from '@/shared/platform/device';
import {Box, type BoxProps} from '../../atoms';
import {FakeBackgroundBottom} from '../../atoms/fake-background';
import {useTheme} from '../../theme';
import {Grabber} from '../grabber';

export type BottomSheetTemplateProps = BoxProps;

/** The lower control panel of a device's page. It looks like a modal's, but belongs to the page. */
export const BottomSheetTemplate = ({children, ...boxProps}: BottomSheetTemplateProps) => {
  const {primary} = useTheme().palette.background;
  const {bottom} = useSafeAreaInsets();
  return (
    <Box flexGrow={1} borderRadius={12} backgroundColor={primary} {...boxProps}>
      <Grabber spaceBelow={8} />
      <Box px={12} pb={12 + bottom}>
        {children}
      </Box>
      {/* Only there can it be pulled past its end; a browser would scroll through the filler. */}
      {deviceInfo.os === 'ios' && <FakeBackgroundBottom />}
    </Box>
  );
};
