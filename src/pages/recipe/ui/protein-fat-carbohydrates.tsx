import type {RecipeDetails} from '@/shared/api';
import {Tiles} from './tiles';

type Props = Pick<RecipeDetails, 'protein' | 'fat' | 'carbohydrates'>;

/** Nothing for a recipe that tells none of them. */
export const ProteinFatCarbohydrates = ({protein = 0, fat = 0, carbohydrates = 0}: Props) =>
  protein || fat || carbohydrates ? (
    <Tiles
      tiles={[
        ['Белки', `${protein} г`],
        ['Жиры', `${fat} г`],
        ['Углеводы', `${carbohydrates} г`],
      ]}
    />
  ) : null;
