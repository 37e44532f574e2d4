/*
 * Draws a white caption on a fill that depends on the request method.
 */
import {StyleSheet} from 'react-native';
import {theme} from './theme';
import {Typography} from './typography';

const {info, success, warn, danger} = theme.colors.foreground;

/**
 * The lookup is exact and the keys are in lower case: "post" turns green, while "POST" or "patch"
 * falls back to blue.
 */
const fills: Record<string, string> = {get: info, post: success, put: warn, delete: danger};

export const MethodBadge = ({method, children}: {method: string; children: string}) => (
  <Typography
    variant="caption"
    textAlign="center"
    style={[styles.badge, {backgroundColor: fills[method] ?? 'blue'}]}
  >
    {children}
  </Typography>
);

const styles = StyleSheet.create({
  badge: {width: 40, paddingVertical: 4, borderRadius: 5, overflow: 'hidden', color: '#ffffff'},
});
