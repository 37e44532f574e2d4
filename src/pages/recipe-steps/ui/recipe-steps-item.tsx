/*
 * Draws one slide of the step pager. The title stays at the top, while the photo and the text
 * share a vertical scroll of their own, so a long step can be read without moving its number.
 */
import {ScrollView, useWindowDimensions, View} from 'react-native';
import type {RecipeStepDescription} from '@/shared/api';
import {Typography} from '@/shared/ui/atoms';
import {RecipePhoto, StepText} from '@/widgets/recipe-steps';

/**
 * The width is that of the window, the same figure the pager uses for its offsets. A slide of
 * another width would come to rest out of line.
 */
export const RecipeStepsItem = ({item}: {item: RecipeStepDescription}) => (
  <View style={{width: useWindowDimensions().width}}>
    <Typography variant="title1" textAlign="center" my={16}>{`Шаг ${item.NumberStep ?? ''}`}</Typography>
    <ScrollView contentContainerStyle={aboveButton}>
      <RecipePhoto media={item.Media} />
      <StepText>{item.Description}</StepText>
    </ScrollView>
  </View>
);

/** On an iPhone the button floats over the end of the text. */
const aboveButton = {paddingBottom: 120};
