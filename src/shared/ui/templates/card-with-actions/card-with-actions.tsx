import type {ReactNode} from 'react';
import {BaseCard, type BaseCardProps, Box, Divider, Icon, TouchableOpacity, Typography} from '../../atoms';
import {type Palette, useTheme} from '../../theme';

export type CardWithActionsProps = {
  title?: string;
  subCaption?: string;
  color?: BaseCardProps['color'];
  titleColorVariant?: keyof Palette['text'];
  sx?: Omit<BaseCardProps, 'color' | 'children'>;
  /** Stands at the end of the header row. */
  endAndronment?: ReactNode;
  onTitlePress?: () => void;
  children?: ReactNode;
};

/** A titled card that groups settings and actions of a device. */
export const CardWithActions = ({
  color = 'secondary',
  sx,
  children,
  ...headerProps
}: CardWithActionsProps) => {
  const {card} = useTheme().palette;
  return (
    <BaseCard color={color} {...sx}>
      <Header {...headerProps} />
      <Divider backgroundColor={color === 'secondary' ? card.quarternary : undefined} />
      {children}
    </BaseCard>
  );
};

const Header = ({
  title,
  subCaption,
  titleColorVariant = 'primary',
  endAndronment,
  onTitlePress,
}: CardWithActionsProps) => {
  const {text} = useTheme().palette;
  return (
    <TouchableOpacity disabled={!onTitlePress} onPress={onTitlePress}>
      <Box flexDirection="row" alignItems="center" minHeight={56} px={12}>
        <Box flex={1}>
          <Typography variant="subtext" textTransform="uppercase" color={text[titleColorVariant]}>
            {title}
          </Typography>
          {subCaption && (
            <Typography variant="caption1" color={text.secondary}>
              {subCaption}
            </Typography>
          )}
        </Box>
        {endAndronment}
        {onTitlePress && <Icon name="IconArrowRightOff" color="disable" />}
      </Box>
    </TouchableOpacity>
  );
};
