/*
 * Draws the header of the scales page in two forms from the same props. The regular one stacks the
 * shares, the weight, a heading and the search; the short one keeps the bar and the search. It
 * computes nothing and passes presses straight to the callbacks.
 */
import type {ProductsTotal, Unit} from '@/entities/products';
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import {IconButton} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';
import {EnergyStat} from '../energy-stat/energy-stat';
import {SearchButton} from '../search-button/search-button';
import {WeightBlock} from '../weight-block/weight-block';

export type HeaderProps = {
  /** "scroll" is the short one. */
  variant?: 'regular' | 'scroll';
  energyBlockData: ProductsTotal['totalProductsPercent'];
  weightBlockData: ProductsTotal['totalProducts'];
  isLoading: boolean;
  /**
   * False takes away the shares and the button that clears the products; the weight block stays
   * and is told so.
   */
  isProductsExist: boolean;
  /**
   * Used by the weight block, so only in the regular form.
   */
  unit: Unit;
  onChoice: () => void;
  onClearAll: () => void;
  onSearch: () => void;
};

export const Header = ({variant = 'regular', ...props}: HeaderProps) => {
  const {primary} = useTheme().palette.background;
  const {energyBlockData, weightBlockData, isLoading, isProductsExist, unit} = props;
  const {onChoice, onClearAll, onSearch} = props;
  // This form does not ask isProductsExist: whoever shows it without products gets the bar as
  // well. It also paints a background of its own, which the regular one does not.
  if (variant === 'scroll') {
    return (
      <Box p={12} backgroundColor={primary} style={{gap: 12}}>
        <EnergyStat data={energyBlockData} isLoading={isLoading} onlyProgress />
        <SearchButton variant="secondary" onSearchPress={onSearch} onChoicePress={onChoice} />
      </Box>
    );
  }
  return (
    <Box mb="8px" style={{gap: 8}}>
      {isProductsExist && <EnergyStat data={energyBlockData} isLoading={isLoading} onlyProgress={false} />}
      <WeightBlock
        data={weightBlockData}
        unit={unit}
        isLoading={isLoading}
        isProductsExist={isProductsExist}
      />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" my="8px">
        <Typography variant="h1">Текущие продукты</Typography>
        {isProductsExist && (
          <IconButton
            aria-label="Удалить взвешенные продукты"
            icon={<Icon name="IconTrash" color="disable" />}
            onPress={onClearAll}
          />
        )}
      </Box>
      <SearchButton onSearchPress={onSearch} onChoicePress={onChoice} />
    </Box>
  );
};
