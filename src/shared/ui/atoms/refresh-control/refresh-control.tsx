/*
 * Gives the platform's refresh control the theme's colours: `tintColor` serves iOS, the other two
 * Android. The caller's props come later and win, and so does a `zIndex` in the style.
 */
import {
  RefreshControl as PhoneRefreshControl,
  type RefreshControlProps,
} from '@/shared/platform/refresh-control';
import {useTheme} from '../../theme';

export const RefreshControl = ({style, ...props}: RefreshControlProps) => {
  const {icon, layer} = useTheme().palette;
  return (
    <PhoneRefreshControl
      tintColor={icon.primary}
      colors={[icon.primary]}
      progressBackgroundColor={layer.primary}
      {...props}
      style={[{zIndex: 1}, style]}
    />
  );
};
