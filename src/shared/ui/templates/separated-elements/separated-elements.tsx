import {Children, type ComponentType, type ReactNode} from 'react';
import {Box, type BoxProps} from '../../atoms';

type SeparatedElementsProps = BoxProps & {
  horizontal?: boolean;
  /** Draws the separator before the element of this number; the first that has one is number 1. */
  renderSeparator?: (index: number) => ReactNode;
  separatorComponent?: ComponentType;
};

/** Elements in a line with something between each two; empty children don't count. */
export const SeparatedElements = ({
  horizontal = false,
  renderSeparator,
  separatorComponent: Separator,
  children,
  ...boxProps
}: SeparatedElementsProps) => {
  const separator = renderSeparator ?? (() => Separator && <Separator />);
  return (
    <Box flexDirection={horizontal ? 'row' : 'column'} {...boxProps}>
      {Children.map(Children.toArray(children).filter(Boolean), (element, index) => (
        <>
          {index > 0 && separator(index)}
          {element}
        </>
      ))}
    </Box>
  );
};
