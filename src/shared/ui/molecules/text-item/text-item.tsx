/*
 * Puts a start icon in front of a TextRow and passes all other props on to it.
 */
import {useIsCramped} from '../../atoms';
import {type IconBackground, IconIntoItem, type StartIcon} from './item-icon';
import {TextRow, type TextRowProps} from './text-row';

export type TextItemProps = TextRowProps & IconBackground & {startIcon?: StartIcon};

/**
 * `useIsCramped` stands left of `&&` so that this hook runs on every render, with or without an
 * icon.
 */
export const TextItem = ({startIcon, iconBgColor, iconBgSize, ...row}: TextItemProps) => (
  <TextRow
    {...row}
    isStacked={useIsCramped() && Boolean(startIcon?.name)}
    start={
      startIcon && (
        <IconIntoItem
          startIcon={startIcon}
          variant={row.variant}
          iconBgColor={iconBgColor}
          iconBgSize={iconBgSize}
        />
      )
    }
  />
);
