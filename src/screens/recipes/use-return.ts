import type {RecipePreset} from '@/shared/api';
import {useMove} from '@/shared/routes';

/** Back to the device's control page, which may be given the program of a recipe. */
export const useReturn = (deviceHomeScreen: string) => {
  const {to} = useMove<Record<string, {presets?: RecipePreset}>>();
  return (presets?: RecipePreset) => to(deviceHomeScreen, {presets});
};
