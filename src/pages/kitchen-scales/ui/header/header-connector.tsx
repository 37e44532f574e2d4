/*
 * Reads the sums of one scale through useProductsTotal and hands them to the header, giving the
 * callbacks the names it knows.
 */
import {memo} from 'react';
import {useProductsTotal} from '@/entities/products';
import {Header, type HeaderProps} from './header';

/**
 * memo compares these one by one: a callback made anew at each render would draw the header again.
 */
type HeaderConnectorProps = Pick<HeaderProps, 'isProductsExist' | 'unit' | 'variant'> & {
  deviceId: string;
  onNavigateMyProducts: () => void;
  onSearchProductsPress: () => void;
  onDeleteProducts: () => void;
};

/** The header with the sums of what was weighed on a scale. */
export const HeaderConnector = memo(
  ({
    deviceId,
    onNavigateMyProducts,
    onSearchProductsPress,
    onDeleteProducts,
    ...header
  }: HeaderConnectorProps) => {
    const {totalProducts, totalProductsPercent} = useProductsTotal(deviceId);
    return (
      <Header
        {...header}
        energyBlockData={totalProductsPercent}
        weightBlockData={totalProducts}
        isLoading={false}
        onChoice={onNavigateMyProducts}
        onClearAll={onDeleteProducts}
        onSearch={onSearchProductsPress}
      />
    );
  },
);
// The component inside memo is an unnamed arrow function, so developer tools need this.
HeaderConnector.displayName = 'HeaderConnector';
