/*
 * Lays out a recipe from top to bottom: the photo, then a sheet with the name, nutrients,
 * difficulty, ingredients and steps. A scrolling template sits inside a second one, and the button
 * belongs to the outer one, so it stays in place while the content moves. The recipe comes in as
 * one object, and its parts are handed on to the components that draw them.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {RecipeDetails} from '@/shared/api';
import {Box, Typography} from '@/shared/ui/atoms';
import {FloatingButton} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {Grabber} from '@/shared/ui/templates/grabber';
import {useTheme} from '@/shared/ui/theme';
import {RecipePhoto, RecipeSteps} from '@/widgets/recipe-steps';
import {ComplexityRecipe} from './complexity-recipe';
import {IngredienstList} from './ingredienst-list';
import {ProteinFatCarbohydrates} from './protein-fat-carbohydrates';

type RecipeProps = {
  data: RecipeDetails;
  /** Whether the appliance can be given the recipe's program. */
  hasProgram: boolean;
  /** Back to the appliance, with the program if there is one. */
  onReturn: () => void;
};

/**
 * The memo compares props by reference, so a recipe changed in place would not be redrawn, and a
 * new onReturn on each render of the parent would undo the saving. hasProgram changes only the
 * words on the button; onReturn is called either way. The spacer that ends the sheet, 130 plus the
 * bottom inset, lets the last step scroll clear of the button.
 */
export const Recipe = memo(({data, hasProgram, onReturn}: RecipeProps) => {
  const {background} = useTheme().palette;
  return (
    <PageTemplate backgroundVariant="additional">
      <PageTemplate isScrollable backgroundVariant="additional">
        <View style={styles.photo}>
          <RecipePhoto media={data.Media} />
        </View>
        <View style={[styles.sheet, {backgroundColor: background.primary}]}>
          <Grabber spaceBelow={16} />
          <Typography variant="h1" mx={12}>
            {data.Name}
          </Typography>
          <ProteinFatCarbohydrates {...data} />
          <ComplexityRecipe complexityName={data.ComplexityName} />
          <IngredienstList data={data} />
          <Box height={4} my={24} backgroundColor={background.additional} />
          <Typography variant="h1" mx={12} mb={12}>
            Рецепт
          </Typography>
          <RecipeSteps descriptionList={data.DescriptionList} />
          <Box height={130 + useSafeAreaInsets().bottom} />
        </View>
      </PageTemplate>
      <FloatingButton
        name={hasProgram ? 'Запустить рецепт' : 'Вернуться к устройству'}
        onPress={onReturn}
        bottomAndroid={40}
        bottomIos={30}
      />
    </PageTemplate>
  );
});

/**
 * Both the rounding of the sheet and its overlap with the photo, so the photo shows behind the cut
 * corners. The photo's minimum height is the same figure: when the photo takes no space, 24 of
 * height less 24 of margin leaves 0, and the sheet starts at the top edge instead of above it.
 */
const CORNER = 24;

const styles = StyleSheet.create({
  // The corners of the sheet lie over the photo.
  photo: {minHeight: CORNER, marginBottom: -CORNER},
  sheet: {flexGrow: 1, borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER},
});
