type Food = {ingredientId: number; name: string; values: ReturnType<typeof named>};

type Program = {
  presetNameId: string;
  name: string;
  options: string[];
  /** By the appliance's own names. */
  values: Record<string, number>;
  minutes: number;
  adjustmentRange?: {from: number; to: number; step: number}[];
  ingredients?: Food[];
};

/** A program of an appliance that cooks, as the catalogue serves it. */
export const preset = ({values, minutes, adjustmentRange, ingredients = [], ...program}: Program) => ({
  ...program,
  command: [
    {
      values: named({...values, timeHours: Math.floor(minutes / 60), timeMinutes: minutes % 60}),
      adjustmentRange,
    },
  ],
  ingredients,
});

/** A kind of food that a program can cook, and what the program does with it. */
export const ingredient = (ingredientId: number, name: string, values: Record<string, number>): Food => ({
  ingredientId,
  name,
  values: named(values),
});

const named = (values: Record<string, number>) =>
  Object.entries(values).map(([name, value]) => ({name, value}));
