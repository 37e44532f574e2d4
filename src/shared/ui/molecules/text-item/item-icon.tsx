/*
 * Draws the icon at the start of a row, either from the icon set or from the address of a vector
 * picture. IconIntoItem decides which by the name and adds the gap, while IconAndornment draws a
 * set icon, on a round ground if the row is bold.
 */
import {View} from 'react-native';
import {Box, Icon, type IconProps, SvgUri} from '../../atoms';
import type {IconName} from '../../icons';
import {useTheme} from '../../theme';
import type {TextItemVariant} from './variants';

/** Of the round ground behind a "bold" row's icon. */
export type IconBackground = {
  iconBgColor?: 'secondary' | 'primary';
  iconBgSize?: 'medium' | 'large';
};

/** An icon of the set, or the address of a vector picture. */
export type StartIcon = Omit<IconProps, 'name'> & {name?: IconName | (string & {})};

type IntoItemProps = IconBackground & {startIcon?: StartIcon; variant?: TextItemVariant};

/** The icon at the start of a row, with the gap that follows it. */
export const IconIntoItem = ({startIcon, variant, ...ground}: IntoItemProps) => {
  const {name, size = 24} = startIcon ?? {};
  // No icon means no gap either, so the texts move to the row's edge.
  if (!name) return null;
  if (isIcon(name)) {
    return (
      <Box mr={gapAfterIcon(ground)}>
        <IconAndornment {...ground} isBold={variant === 'bold'} icon={{...startIcon, name}} />
      </Box>
    );
  }
  // A name with a slash but without ".svg" draws nothing: "pics/pan.svg" passes, "pics/pan.png"
  // does not.
  if (!name.includes('.svg')) return null;
  return (
    <Box mr={10}>
      <SvgUri uri={name} width={size} height={size} />
    </Box>
  );
};

/**
 * A larger ground gets a smaller gap: 40 + 16 and 48 + 8 both come to 56, so the texts of bold
 * rows line up.
 */
export const gapAfterIcon = ({iconBgSize}: IconBackground) => (iconBgSize === 'large' ? '8px' : 16);

type AndornmentProps = IconBackground & {icon: IconProps; isBold?: boolean};

export const IconAndornment = ({
  icon,
  isBold,
  iconBgColor = 'secondary',
  iconBgSize = 'medium',
}: AndornmentProps) => {
  const {layer} = useTheme().palette;
  // The icon's own `size` is spread later and replaces the 24.
  const drawing = <Icon size={24} {...icon} />;
  if (!isBold) return drawing;
  const side = iconBgSize === 'medium' ? 40 : 48;
  return (
    <View
      style={{
        width: side,
        height: side,
        borderRadius: side / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: layer[iconBgColor],
      }}
    >
      {drawing}
    </View>
  );
};

/**
 * The slash alone tells an address from a name of the set, so an address must contain one.
 */
const isIcon = (name: string): name is IconName => !name.includes('/');
