/*
 * Builds a recipe book by crossing each kind of dish with the foods it can be made of, then
 * answers searches and lookups in it. Recipes, categories and tags are computed once at load, in
 * that order, because each is derived from what stands above it. Their numbers are positions in
 * these lists counted from 1, and the phone sends the same numbers back when it searches.
 * Reordering the tables therefore changes ids, pictures and complexity alike.
 */
import {type Operations, Refusal} from './operation';

/** How the recipe book knows an appliance, by category: the catalogue's `cmsDeviceId`. */
export const cookbooks: Record<string, number> = {
  KETTLE: 1,
  COFFEE: 2,
  MULTICOOKER: 3,
  MULTIKITCHEN: 3,
  OVEN: 4,
  MULTIBAKER: 5,
};

/**
 * One main ingredient; `name` goes into the ingredient list and `of` completes the dish's title.
 */
type Food = {
  name: string;
  /** "Суп из …" */
  of: string;
  grams: number;
  /** Its kind, by which recipes are chosen. */
  tag: string;
  /** The appliances' own name for the kind of food. */
  ingredient?: string;
};

/**
 * Splits a compact list into foods that share a tag and a weight: "Тыква/тыквы" becomes the name
 * "Тыква" and the form "тыквы". The separator is a comma with one space, and a pair without a
 * slash gets an empty `of`.
 */
const food = (tag: string, grams: number, names: string, ingredient?: string) =>
  names.split(', ').map((pair): Food => {
    const [name = '', of = ''] = pair.split('/');
    return {name, of, grams, tag, ingredient};
  });

const vegetables = food(
  'Овощи',
  400,
  'Тыква/тыквы, Кабачки/кабачков, Морковь/моркови, Капуста/капусты, Картофель/картофеля, Свёкла/свёклы',
  'VEGETABLES',
);
const meat = food(
  'Мясо',
  500,
  'Говядина/говядины, Свинина/свинины, Баранина/баранины, Кролик/кролика',
  'MEAT',
);
const poultry = food('Птица', 600, 'Курица/курицы, Индейка/индейки, Утка/утки', 'CHICKEN');
const fish = food('Рыба', 450, 'Треска/трески, Лосось/лосося, Форель/форели, Судак/судака', 'FISH');
/**
 * Fruit, herbs and spices have no `ingredient`, so the presets of their recipes go out without an
 * `IngredientId`.
 */
const fruit = food('Фрукты', 300, 'Яблоки/яблок, Груши/груш, Сливы/слив, Вишня/вишни, Персики/персиков');
const herbs = food('Травы', 20, 'Мята/мяты, Чабрец/чабреца, Мелисса/мелиссы, Шиповник/шиповника');
const spices = food('Пряности', 5, 'Корица/корицы, Кардамон/кардамона, Ваниль/ванили, Гвоздика/гвоздики');
const savoury = [...vegetables, ...meat, ...poultry, ...fish];
const sweet = [...fruit, ...vegetables];

/** Appliance, category, the dish's first words, its program (none: a drink), °C, minutes, what it is made of. */
const dishes: [string, string, string, string, number, number, Food[]][] = [
  ['KETTLE', 'Чай', 'Чай из', '', 90, 5, [...herbs, ...fruit]],
  ['COFFEE', 'Кофе', 'Кофе с ароматом', '', 92, 6, spices],
  ['MULTICOOKER', 'Первые блюда', 'Суп из', 'soup', 95, 60, savoury],
  ['MULTICOOKER', 'Первые блюда', 'Крем-суп из', 'soup', 95, 45, savoury],
  ['MULTICOOKER', 'Вторые блюда', 'Рагу из', 'own', 110, 80, savoury],
  ['MULTICOOKER', 'Вторые блюда', 'Котлеты на пару из', 'steam', 100, 30, savoury],
  ['MULTICOOKER', 'Каши и плов', 'Плов из', 'rice', 100, 50, savoury],
  ['MULTICOOKER', 'Закуски', 'Паштет из', 'own', 100, 60, savoury],
  ['MULTICOOKER', 'Десерты', 'Варенье из', 'own', 105, 90, sweet],
  ['OVEN', 'Вторые блюда', 'Запеканка из', 'oven-1', 200, 50, savoury],
  ['OVEN', 'Вторые блюда', 'Жаркое из', 'oven-5', 190, 180, [...meat, ...poultry]],
  ['OVEN', 'Выпечка', 'Пирог из', 'oven-15', 190, 40, sweet],
  ['MULTIBAKER', 'Выпечка', 'Вафли из', 'baker-1', 0, 6, sweet],
  ['MULTIBAKER', 'Закуски', 'Лепёшки из', 'baker-0', 0, 10, savoury],
];

/**
 * Handed out in turn by a recipe's position, not by how hard it is.
 */
const complexities = ['Простой рецепт', 'Рецепт средней сложности', 'Сложный рецепт'];

/** Every seventh picture takes its time, every eleventh is lost. */
const pictureAt = (address: string, number: number) => {
  // Loss is tested first, so number 76, which meets both conditions (76 % 11 is 10, 76 % 7 is 6),
  // is lost and not slow.
  const kind = number % 11 === 10 ? 'lost' : number % 7 === 6 ? 'slow' : 'dish';
  return `/web/dishes/${kind}/${address}-${number}.svg`;
};

/**
 * One recipe for each pair of dish and food. Tea has nine foods and takes ids 1 to 9, so the first
 * coffee, "Кофе с ароматом корицы", is 10.
 */
const recipes = dishes
  .flatMap(([appliance, category, dish, program, temperature, minutes, foods]) =>
    foods.map(main => ({appliance, category, dish, program, temperature, minutes, main})),
  )
  .map((recipe, index) => ({
    ...recipe,
    id: index + 1,
    name: `${recipe.dish} ${recipe.main.of}`,
    complexity: complexities[index % 3] as string,
    picture: pictureAt('plate', index),
  }));

type Recipe = (typeof recipes)[number];

/** How a dish is chosen beside its category: by its main ingredient, and by the time that it takes. */
const tagGroups: Record<string, (recipe: Recipe) => string> = {
  'Основной продукт': ({main}) => main.tag,
  'Время приготовления': ({minutes}) =>
    minutes <= 30 ? 'До получаса' : minutes <= 60 ? 'До часа' : 'Больше часа',
};

/**
 * A Set keeps the order of first appearance, which makes the numbers of categories and tags stable
 * from one start to the next.
 */
const distinct = (names: string[]) => [...new Set(names)];
const categories = distinct(dishes.map(([, category]) => category));
/**
 * Both groups share one run of numbers: the seven main products are tags 1 to 7 and the three
 * spans of time are 8 to 10. `tagOf` travels with the tag so that a search can test a recipe
 * without looking up the group.
 */
const tags = Object.entries(tagGroups).flatMap(([group, tagOf], index) =>
  distinct(recipes.map(tagOf)).map(name => ({name, group, groupId: index + 1, tagOf})),
);

/**
 * Several categories may share a number, so the comparison goes through `cookbooks`. An unknown
 * number finds nothing.
 */
const ofDevice = (device: number) => recipes.filter(({appliance}) => cookbooks[appliance] === device);

/** A choice as it is offered for the appliance; nothing when it leads to no recipe. */
const card = (query: URLSearchParams, Name: string, index: number, fits: (recipe: Recipe) => boolean) => {
  const RecipeCount = ofDevice(Number(query.get('Device'))).filter(fits).length;
  // The list lets `flatMap` drop an empty choice. The ID still comes from the position in the full
  // list, so it is the same for all appliances and fits what `searchRecipe` expects.
  return RecipeCount ? [{ID: index + 1, Name, PreviewMediaUrl: pictureAt('choice', index), RecipeCount}] : [];
};

export const recipeBook: Operations = {
  'GET /v1/recipes/category': ({query}) =>
    categories.flatMap((name, index) => card(query, name, index, ({category}) => category === name)),

  'GET /v1/recipes/cookingTags': ({query}) =>
    tags.flatMap(({name, group, groupId, tagOf}, index) =>
      card(query, name, index, recipe => tagOf(recipe) === name).map(tag => ({
        ...tag,
        GroupID: groupId,
        GroupName: group,
      })),
    ),

  'POST /v1/recipes/searchRecipe': ({body}) => {
    const wanted: string = body.Name.toLowerCase();
    // Turns the numbers back into tags; unknown ones are ignored.
    const chosen = tags.filter((_, index) => body.CookingTagsList.includes(index + 1));
    // All conditions must hold together. A `categoryId` of 0 or none leaves the category open,
    // whereas two tags of the same group exclude each other, since a recipe has just one value in
    // each.
    const found = body.DeviceList.flatMap(ofDevice).filter(
      (recipe: Recipe) =>
        recipe.name.toLowerCase().includes(wanted) &&
        (!body.categoryId || categories[body.categoryId - 1] === recipe.category) &&
        chosen.every(({tagOf, name}) => tagOf(recipe) === name),
    );
    // The count is taken before the page is cut.
    return {
      CountRecipe: found.length,
      recipes: found.slice(body.Offset, body.Offset + body.Limit).map(summary),
    };
  },

  'GET /v1/recipes': ({query}) => {
    const recipe = recipes.find(({id}) => id === Number(query.get('RecipeTranslateId')));
    if (!recipe) throw new Refusal(404, 'NotFound');
    return details(recipe);
  },
};

const summary = ({id, name, complexity, minutes, picture}: Recipe) => ({
  id,
  Name: name,
  Complexity: complexity,
  CookingTimeminute: minutes,
  PreviewMediaUrl: picture,
});

/**
 * The answer has three shapes: coffee, other drinks, and dishes with a program. The order of the
 * checks matters, since coffee has no program either and would otherwise get pictures and a step.
 */
const details = (recipe: Recipe) => {
  const {id, appliance, name, complexity, minutes, main, picture, program} = recipe;
  const common = {Name: name, ComplexityName: complexity, cookingtimeminute: minutes, countportion: 4};
  const ingredient = {Ingredient: main.name, Amount: main.grams, Measure: 'г'};
  const water = {Ingredient: 'Вода', Amount: 0.5, Measure: 'л'};
  // Some have neither pictures nor steps.
  if (appliance === 'COFFEE') return {...common, IngredientList: [ingredient, water]};
  const pictured = {...common, Media: [{Url: picture}]};
  if (!program)
    return {
      ...pictured,
      IngredientList: [ingredient, water, {Ingredient: 'Сахар', Amount: 0}],
      DescriptionList: [{NumberStep: 1, Description: `Залейте кипятком и подождите ${minutes} минут.`}],
    };
  // The nutrition is derived from the id, so it varies between recipes but repeats on every
  // request: id 14 gives 7.3 protein, 0 fat, 1.5 carbohydrates and 54 kkal.
  return {
    ...pictured,
    protein: (id % 9) + 2.3,
    fat: id % 7,
    carbohydrates: (id % 13) + 0.5,
    kkal: 40 + (id % 80),
    IngredientList: [
      ingredient,
      water,
      {Ingredient: 'Масло', Amount: 2.3, Measure: 'ст. л.'},
      {Ingredient: 'Соль', Amount: 0, Measure: 'г'},
    ],
    DescriptionList: steps(recipe),
  };
};

const steps = ({id, main, program, temperature, minutes}: Recipe) => {
  // What the appliance is to be set to. The time is split into hours and minutes, so 80 minutes
  // become 1 and 20; heating is on for odd ids.
  const preset = {
    Position: 1,
    PresetNameId: program,
    IngredientId: main.ingredient,
    Name: program,
    Properties: [
      {Name: 'temperature', Value: temperature},
      {Name: 'timeHours', Value: Math.floor(minutes / 60)},
      {Name: 'timeMinutes', Value: minutes % 60},
      {Name: 'isHeating', Value: id % 2},
    ],
  };
  // Only the first step carries the preset, and only the first and third have a picture. For
  // recipe 14 these are pictures 14 and 16.
  return [
    'Вымойте и очистите всё, что в этом нуждается, и нарежьте кубиками.',
    'Сложите в чашу, посолите, добавьте масло и перемешайте.',
    `Закройте крышку, запустите программу и подождите ${minutes} мин.`,
    'Дайте постоять пять минут и подавайте.',
  ].map((Description, index) => ({
    NumberStep: index + 1,
    Description,
    Media: index % 2 ? [] : [{Url: pictureAt('step', id + index)}],
    Presets: index ? [] : [preset],
  }));
};
