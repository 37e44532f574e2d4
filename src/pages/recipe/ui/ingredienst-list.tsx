/*
 * Lists what a recipe takes: tiles for portions, energy and cooking time, then a row for each
 * ingredient. Amounts do not go to the screen as they came: amountText makes the text from the
 * ingredient and a factor that portionFactor works out from the whole recipe.
 */
import {StyleSheet, View} from 'react-native';
import {amountText, portionFactor} from '@/entities/recipes';
import type {RecipeDetails} from '@/shared/api';
import {Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';
import {Tiles} from './tiles';

export const IngredienstList = ({data}: {data: RecipeDetails}) => {
  // The defaults let a recipe without these fields still be drawn, with 0 portions, "0 мин" and no
  // rows. Energy has no default: when it is absent or 0 its tile is left out, and two tiles remain
  // instead of three.
  const {countportion = 0, kkal, cookingtimeminute = 0, IngredientList = []} = data;
  const {text, content} = useTheme().palette;
  return (
    <>
      <Typography variant="h1" mx={12} mt={12}>
        Ингредиенты
      </Typography>
      <Tiles
        tiles={[
          ['Порций', String(countportion)],
          ...(kkal ? [['на 100г', `${kkal} ккал`] as [string, string]] : []),
          ['Готовка', `${cookingtimeminute} мин`],
        ]}
      />
      <View style={[styles.list, {borderColor: content.surface}]}>
        {IngredientList.map((ingredient, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a recipe may take the same thing twice
            key={index}
            style={[styles.row, {borderColor: content.surface}]}
          >
            <Typography variant="text1" flex={1}>
              {ingredient.Ingredient}
            </Typography>
            <Typography variant="text1" color={text.secondary}>
              {amountText(ingredient, portionFactor(data))}
            </Typography>
          </View>
        ))}
      </View>
    </>
  );
};

/**
 * The list draws the top line and a row only the line below itself, so neighbouring rows share one
 * line instead of doubling it.
 */
const styles = StyleSheet.create({
  list: {marginTop: 16, marginHorizontal: 12, borderTopWidth: 1},
  row: {flexDirection: 'row', gap: 12, paddingVertical: 12, borderBottomWidth: 1},
});
