import type {CookingProduct} from '@/entities/cooking';
import {getTimeItem} from '@/shared/lib/picker-lists';
import {Box} from '@/shared/ui/atoms';
import {PresetRow} from '@/shared/ui/molecules';

type Ingredient = Pick<CookingProduct, 'id' | 'name' | 'hours' | 'minutes'>;

export type ProgramIngredientsProps<Product extends Ingredient> = {
  ingredients: Product[];
  /** The id of the chosen one, as text. */
  activeIngredient: string;
  disabled: boolean;
  onPress: (ingredient: Product) => void;
};

/** The kinds of food that a program can cook, beside each other. */
export const ProgramIngredients = <Product extends Ingredient>(props: ProgramIngredientsProps<Product>) => {
  const {ingredients, activeIngredient, disabled, onPress} = props;
  if (ingredients.length === 0) return null;
  return (
    // As far above the next field as fields are above each other.
    <Box mb={20}>
      <PresetRow
        secondary
        presets={ingredients.map(({id, name, hours, minutes}) => ({
          id: String(id),
          title: name,
          caption: getTimeItem(hours, minutes).label,
        }))}
        activeId={activeIngredient}
        isDisabled={disabled}
        onSelect={pressed => {
          const ingredient = ingredients.find(({id}) => String(id) === pressed);
          // Chosen anew, it would bring back its own time in place of the one that was set.
          if (ingredient && pressed !== activeIngredient) onPress(ingredient);
        }}
      />
    </Box>
  );
};
