/*
 * Draws a product as a card with its name, weight, source icon and four nutrition values. The card
 * itself is plain; the exported item wraps it in a touchable and in a swipe, depending on which
 * handlers it gets. It is memoized, so a row renders again when one of its props changes identity.
 */
import {memo} from 'react';
import {formatScalesWeight, type ScalesProduct, type Unit} from '@/entities/products';
import {fadeRows} from '@/shared/lib/fade-rows';
import {useLetterScale} from '@/shared/platform/letters';
import {BaseCard, Box, Icon, type IconProps, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {TextInvertItem} from '@/shared/ui/molecules';
import {isExtraSmallDisplay} from '@/shared/ui/organisms/display-size';
import {SwipeForDelete} from '@/shared/ui/organisms/swipe-for-delete';

export type ProductsListItemProps = {
  product: ScalesProduct;
  /** Without it no weight shows. */
  unit?: Unit;
  /**
   * Gets the product itself, so one function can serve all rows. A new function at each render
   * would defeat the memo.
   */
  onPress?: (product: ScalesProduct) => void;
  /**
   * Without it the row can't be swiped.
   */
  onDelete?: (product: ScalesProduct) => void;
};

/** A product with the nutrition of 100 grams, whatever it weighs. */
export const ProductsListItem = memo(({product, unit, onPress, onDelete}: ProductsListItemProps) => {
  const card = <Card product={product} unit={unit} />;
  const row = onPress ? <TouchableOpacity onPress={() => onPress(product)}>{card}</TouchableOpacity> : card;
  if (!onDelete) return row;
  // The product is handed on first, and fadeRows follows in the same call, before the handler can
  // have finished any asynchronous work.
  const remove = () => {
    onDelete(product);
    fadeRows();
  };
  return (
    <SwipeForDelete title={product.name} onDelete={remove}>
      {row}
    </SwipeForDelete>
  );
});
// The arrow function goes straight into memo and so has no name of its own for the developer
// tools.
ProductsListItem.displayName = 'ProductsListItem';

const Card = ({product, unit}: Pick<ProductsListItemProps, 'product' | 'unit'>) => {
  // A product without a source counts as "MY" and gets the star.
  const {name, weight, source = 'MY'} = product;
  // Letters above the normal size let the four values wrap onto more lines instead of squeezing
  // them into one.
  const hasLargeLetters = useLetterScale() > 1;
  // Looks at own keys alone, so an unknown source, or one such as "constructor" that every object
  // inherits, gives false and no icon.
  const icon = Object.hasOwn(sourceIcons, source) && sourceIcons[source];
  return (
    <BaseCard p={12} style={{gap: 8}}>
      <Box flexDirection="row" alignItems="center" style={{gap: 8}}>
        <Typography variant="title2" flex={1} numberOfLines={1}>
          {name}
        </Typography>
        {weight && unit && <Typography variant="text2">{formatScalesWeight(weight[unit], unit)}</Typography>}
        {icon && <Icon name={icon} color="disable" />}
      </Box>
      <Box flexDirection="row" flexWrap={hasLargeLetters ? 'wrap' : 'nowrap'} style={{gap: 4}}>
        <TextInvertItem label={words.calories} value={`${product.calories} ${words.kilocalories}`} />
        <TextInvertItem label="Белки" value={`${product.proteinGrams} г`} />
        <TextInvertItem label="Жиры" value={`${product.fatGrams} г`} />
        <TextInvertItem label={words.carbohydrates} value={`${product.carbohydratesGrams} г`} />
      </Box>
    </BaseCard>
  );
};

/**
 * Chosen once, when the module loads: short words for the extra small display, full ones
 * otherwise.
 */
const words = isExtraSmallDisplay
  ? {calories: 'Кал.', kilocalories: 'кК', carbohydrates: 'Угл.'}
  : {calories: 'Калорийность', kilocalories: 'кКал', carbohydrates: 'Углеводы'};

const sourceIcons: Record<string, IconProps['name']> = {
  CORVANE: 'IconCorvaneC',
  SHARED: 'IconPersonOn',
  MY: 'IconStarOn',
};
