/*
 * Sets the weighed products above a bottom panel with the current weight. The props of the bar are
 * taken out by name and the rest goes to the products.
 */
import type {ReactNode} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {BottomBar} from '../bottom-bar/bottom-bar';
import {WeighedProducts, type WeighedProductsProps} from './weighed-products';

export type KitchenScalesPageProps = WeighedProductsProps & {
  isScalesConnecting: boolean;
  /** More lies on the scale than it can weigh. */
  isError: boolean;
  /** What lies on the scale now, in its unit. */
  weight: number;
  onAddProduct: () => void;
  onReconnect: () => void;
};

/**
 * The status and the unit stay in "weighed" because both parts need them; taken out by name, they
 * would no longer reach the products.
 */
export const KitchenScalesPage = ({
  isScalesConnecting,
  isError,
  weight,
  onAddProduct,
  onReconnect,
  ...weighed
}: KitchenScalesPageProps) => (
  <PageTemplate backgroundVariant="additional">
    <WeighedProducts {...weighed} />
    <BottomPanel>
      <BottomBar
        state={weighed.scalesStatus}
        isLoading={isScalesConnecting}
        isError={isError}
        units={weighed.unit}
        weight={weight}
        onAddProduct={onAddProduct}
        onReconnect={onReconnect}
      />
    </BottomPanel>
  </PageTemplate>
);

/**
 * Adds the safe area to its lower padding: with an inset of 34 it is 58.
 */
const BottomPanel = ({children}: {children: ReactNode}) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <Box
      p={12}
      pb={24 + bottom}
      backgroundColor={useTheme().palette.background.primary}
      style={{borderTopLeftRadius: 12, borderTopRightRadius: 12}}
    >
      {children}
    </Box>
  );
};
