/*
 * Checks how the shapes read answer bodies: what an absent, null or oddly typed field turns into,
 * and when the whole answer is refused, which shows as undefined. The tables run one assertion
 * over many operations, and the Operation type holds their names to the keys of answers.
 */
import {answers} from './answers';

type Operation = keyof typeof answers;

test.each<[Operation, string]>([
  ['getV1Rooms', 'rooms'],
  ['getV1Notifications', 'notifications'],
  ['getV1DevicesHistory', 'history'],
  ['getV1DevicesShareUsers', 'users'],
  ['getV1Products', 'products'],
  ['getV1ProductsMy', 'userProducts'],
  ['getV1WeightHistory', 'history'],
  ['getV1DevicesCategories', 'categories'],
])('%s: nobody has any %s, though the list is left out or null', (operation, name) => {
  for (const body of [{}, {[name]: null}, {[name]: []}]) {
    expect(answers[operation](body)).toMatchObject({[name]: []});
  }
  // Text in place of the list doesn't count as an empty one: the whole answer is refused.
  expect(answers[operation]({[name]: 'no list'})).toBeUndefined();
});

test('what the phone keeps of the devices needs a clear answer to go', () => {
  expect(answers.getV1Devices({})).toBeUndefined();
  expect(answers.getV1Devices({devices: null})).toEqual({devices: []});
  // Null is refused here as well, while for the user's devices it reads as an empty list.
  for (const body of [{}, {categories: null}])
    expect(answers.getV1DevicesConfiguration(body)).toBeUndefined();
});

test.each<[string, Operation, object, object]>([
  ['a profile without an id', 'getV1Profile', {name: 'Анна'}, {name: 'Анна'}],
  [
    'a device without a category',
    'getV1Devices',
    {devices: [{id: 7, modelType: 'K1', categoryType: null}]},
    {devices: [{id: '7', modelType: 'K1', categoryType: ''}]},
  ],
  [
    'a multicooker that names no mode',
    'getV1CommandsState',
    {remainTime: 5},
    {workMode: 'IDLE', remainTime: 5},
  ],
  [
    'a recipe whose program has a number',
    'getV1RecipesGet',
    {DescriptionList: [{Presets: [{PresetNameId: 7, IngredientId: 'FISH'}]}]},
    {DescriptionList: [{Presets: [{PresetNameId: '7', IngredientId: 'FISH'}]}]},
  ],
  [
    'a recipe with its number as text',
    'postV1RecipesSearchRecipe',
    {recipes: [{id: '7'}]},
    {recipes: [{id: 7}]},
  ],
])('%s can be used', (_what, operation, body, read) => {
  // toMatchObject compares only the fields listed, so defaults that a shape adds, such as the
  // device's empty name, need no mention in the table.
  expect(answers[operation](body)).toMatchObject(read);
});
