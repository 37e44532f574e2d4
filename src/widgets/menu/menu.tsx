import type {ReactNode} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton, type DeviceButtonProps} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

type MenuRow = Omit<DeviceButtonProps, 'variant'>;

type MenuProps = {
  /** False leaves a row out. */
  rows: (MenuRow | false)[];
  /** Stands at the lower edge. */
  footer?: ReactNode;
};

/** A page of rows, most of which lead to another page. */
export const Menu = ({rows, footer}: MenuProps) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate
      isScrollable
      backgroundVariant="additional"
      scrollViewProps={{contentContainerStyle: {padding: 12, paddingBottom: 12 + bottom, gap: 8}}}
    >
      {rows.map(row => row && <DeviceButton key={row.title} variant="tertiary" withChevron {...row} />)}
      {footer && <Box mt="auto">{footer}</Box>}
    </PageTemplate>
  );
};
