import {useDevicesRecipes} from '@/entities/catalogue';
import {useFeatureToggle} from '@/entities/remote-config';

/** The recipes for a model, and its id among them. */
export const useCookbook = (model: string) => {
  const [areRecipesOpen] = useFeatureToggle(['is_recipes_available']);
  const {isCookbookEnabled = false, cmsDeviceId = 0} = useDevicesRecipes({hardwareDeviceName: model}) ?? {};
  return {isCookbookAvailable: areRecipesOpen && isCookbookEnabled, cmsDeviceId};
};
