import {StyleSheet, View} from 'react-native';
import {shoppingList} from '@/entities/recipes';
import type {RecipeIngredient} from '@/shared/api';
import {alert} from '@/shared/platform/alert';
import {share} from '@/shared/platform/share';
import {Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

type Props = {
  /** Of the recipe. */
  name?: string;
  ingredientList?: RecipeIngredient[];
};

// For pages to come: none of the app's shows these two.

/** Hands what the recipe takes to another app. */
export const CopyIngredientsButton = ({name, ingredientList}: Props) => {
  const copy = () =>
    ingredientList &&
    share
      .text(shoppingList(name, ingredientList), 'Поделиться рецептом')
      .catch((error: Error) => alert(error.message));
  return (
    <TouchableOpacity onPress={copy} style={styles.button}>
      <Icon name="IconCopyToClipboard" size={24} />
      <Typography variant="caption1">Копировать</Typography>
    </TouchableOpacity>
  );
};

/** What can be done with a recipe. */
export const PanelButtons = (props: Props) => (
  <View style={styles.strip}>
    <View style={[styles.panel, {backgroundColor: useTheme().palette.layer.secondary}]}>
      <CopyIngredientsButton {...props} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  button: {alignItems: 'center'},
  strip: {height: 72},
  panel: {height: 64, borderRadius: 12, alignItems: 'center', justifyContent: 'center'},
});
