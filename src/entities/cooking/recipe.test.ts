/*
 * Follows a recipe from the route to `take`, with a mutable object in place of the route's params.
 * The hook clears the recipe there as it takes it, and every later `page()` reads that object
 * again, so a rerender or a new mount sees what a real page would. `settle` lets the look at the
 * appliance and the taking finish before anything is expected.
 */
import {act, renderHook} from '@testing-library/react-native';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {useRecipeProgram} from '.';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables whose names
 * begin with `mock`.
 */
const mockRoute: {presets?: object} = {};
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({setParams: (params: object) => Object.assign(mockRoute, params)}),
}));

/**
 * An empty async `act` flushes pending promises and the state updates that they cause.
 */
const settle = () => act(async () => {});

const recipe = {PresetNameId: 'soup', Properties: [{Name: 'timeHours', Value: 2}]};

const soup = {presetNameId: 'soup'};

const open = (status = 'READY') => {
  // The notifications are global, so a message from an earlier test would still be there.
  cancelSnack();
  mockRoute.presets = recipe;
  const take = jest.fn(async () => true);
  const look = async () => ({status});
  // A function, since the recipe must be read anew for each render: once taken, it is undefined.
  const page = () => ({
    recipe: mockRoute.presets,
    presets: [soup],
    isReady: true,
    look,
    warmStatus: 'HEATING',
    take,
  });
  return {take, page};
};

test('a recipe is cooked once, however link, catalogue and page come and go', async () => {
  const {take, page} = open();
  // First the link is missing, then the catalogue; `take` waits until both are there.
  const {rerender, unmount} = renderHook(useRecipeProgram<typeof soup>, {
    initialProps: {...page(), isReady: false},
  });
  rerender({...page(), presets: []});
  expect(take).not.toHaveBeenCalled();
  rerender(page());
  await settle();
  expect(take).toHaveBeenCalledWith(soup, expect.objectContaining({timeHoursRecipe: 2}));

  rerender({...page(), isReady: false});
  rerender({...page(), presets: [{...soup}]});
  unmount();
  // A new mount has lost all state of the hook, so only the emptied route keeps the recipe from
  // being cooked again.
  renderHook(useRecipeProgram<typeof soup>, {initialProps: page()});
  await settle();
  expect(take).toHaveBeenCalledTimes(1);
});

test('what is being cooked is not given up for a recipe, and the person reads why', async () => {
  // `ON` is neither ready, unavailable nor the warm status, so the message comes in place of
  // `take`.
  const {take, page} = open('ON');
  renderHook(useRecipeProgram<typeof soup>, {initialProps: page()});
  await settle();
  expect(take).not.toHaveBeenCalled();
  expect($notifications.getState()).toMatchObject([{payload: {message: 'Дождитесь завершения программы'}}]);
});

test('nothing can be pressed until the appliance has the recipe', async () => {
  const {take, page} = open();
  let answer = (_isTaken: boolean) => {};
  // The promise runs its function at once, so `answer` is the real resolver before the page
  // renders, and the taking hangs until the test calls it.
  take.mockReturnValue(new Promise(resolve => (answer = resolve)));
  const {result} = renderHook(useRecipeProgram<typeof soup>, {initialProps: page()});
  await settle();
  expect(result.current).toBe(true);
  answer(true);
  await settle();
  expect(result.current).toBe(false);
});

test('food that is only kept warm holds up no recipe', async () => {
  // `HEATING` passes because the page names it as its `warmStatus`.
  const {take, page} = open('HEATING');
  renderHook(useRecipeProgram<typeof soup>, {initialProps: page()});
  await settle();
  expect(take).toHaveBeenCalledTimes(1);
});
