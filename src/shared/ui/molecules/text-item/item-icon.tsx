import {View} from 'react-native';
import {Box, Icon, type IconProps, SvgUri} from '../../atoms';
import {useTheme} from '../../theme';
import type {TextItemVariant} from './variants';

/** Of the round ground behind a "bold" row's icon. */
export type IconBackground = {
  iconBgColor?: 'secondary' | 'primary';
  iconBgSize?: 'medium' | 'large';
};

/** An icon of the set, or the address of a vector picture. */
export type StartIcon = Omit<IconProps, 'name'> & {name?: IconProps['name'] | `https:${string}`};

type IntoItemProps = IconBackground & {startIcon?: StartIcon; variant?: TextItemVariant};

/** The icon at the start of a row, with the gap that follows it. */
export const IconIntoItem = ({startIcon, variant, ...ground}: IntoItemProps) => {
  const {name, size = 24} = startIcon ?? {};
  if (!name) return null;
  if (!isAddress(name)) {
    return (
      <Box mr={gapAfterIcon(ground)}>
        <IconAndornment {...ground} isBold={variant === 'bold'} icon={{...startIcon, name}} />
      </Box>
    );
  }
  if (!name.includes('.svg')) return null;
  return (
    <Box mr={10}>
      <SvgUri uri={name} width={size} height={size} />
    </Box>
  );
};

/** As steps of the spacing scale: 8 or 16 pixels. */
export const gapAfterIcon = ({iconBgSize}: IconBackground) => (iconBgSize === 'large' ? 2 : 3);

type AndornmentProps = IconBackground & {icon: IconProps; isBold?: boolean};

export const IconAndornment = ({
  icon,
  isBold,
  iconBgColor = 'secondary',
  iconBgSize = 'medium',
}: AndornmentProps) => {
  const {layer} = useTheme().palette;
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

const isAddress = (name: string): name is `https:${string}` => name.includes('https:');
