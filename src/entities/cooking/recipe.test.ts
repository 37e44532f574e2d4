import {renderHook} from '@testing-library/react-native';
import {useRecipeProgram} from '.';

const mockRoute: {presets?: object} = {};
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({setParams: (params: object) => Object.assign(mockRoute, params)}),
}));

const recipe = {PresetNameId: 'soup', Properties: [{Name: 'timeHours', Value: 2}]};

test('a recipe is cooked once, however link, catalogue and page come and go', () => {
  mockRoute.presets = recipe;
  const take = jest.fn();
  const soup = {presetNameId: 'soup'};
  const page = () => ({recipe: mockRoute.presets, presets: [soup], isReady: true, take});
  const {rerender, unmount} = renderHook(useRecipeProgram<typeof soup>, {
    initialProps: {...page(), isReady: false},
  });
  rerender({...page(), presets: []});
  expect(take).not.toHaveBeenCalled();
  rerender(page());
  expect(take).toHaveBeenCalledWith(soup, expect.objectContaining({timeHoursRecipe: 2}));

  rerender({...page(), isReady: false});
  rerender({...page(), presets: [{...soup}]});
  unmount();
  renderHook(useRecipeProgram<typeof soup>, {initialProps: page()});
  expect(take).toHaveBeenCalledTimes(1);
});
