/*
 * Draws a card with a header row, a divider and the children below. The header's texts go on to
 * the row as they come, while `onTitlePress` decides both the press and the chevron.
 */
import type {ReactNode} from 'react';
import {BaseCard, type BaseCardProps, Divider} from '../../atoms';
import {TextItem, type TextItemProps} from '../../molecules';
import {useTheme} from '../../theme';

export type CardWithActionsProps = Pick<
  TextItemProps,
  'title' | 'subCaption' | 'titleColorVariant' | 'endAndronment'
> & {
  color?: BaseCardProps['color'];
  /**
   * `color` is left out because `sx` is spread after it and would override it.
   */
  sx?: Omit<BaseCardProps, 'color' | 'children'>;
  onTitlePress?: () => void;
  children?: ReactNode;
};

/** A titled card that groups settings and actions of a device. */
export const CardWithActions = ({
  color = 'secondary',
  sx,
  onTitlePress,
  children,
  ...headerProps
}: CardWithActionsProps) => {
  const {card} = useTheme().palette;
  return (
    <BaseCard color={color} {...sx}>
      <TextItem
        {...headerProps}
        variant="subtext"
        withChevron={Boolean(onTitlePress)}
        onPress={onTitlePress}
      />
      <Divider backgroundColor={color === 'secondary' ? card.quarternary : undefined} />
      {children}
    </BaseCard>
  );
};
