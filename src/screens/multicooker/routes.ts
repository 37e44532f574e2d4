/*
 * Maps each multicooker screen to its route parameters; settings can open without any, while the
 * station name screen needs a stationId.
 */
import type {RecipesOfDevice} from '@/screens/gated-stack';

export type MultiCookerRoutes = {
  multiCookerHome: undefined;
  multiCookerProgramSelect: undefined;
  multiCookerProgramSettings: {isChangeMode?: boolean; currentCookingTime?: number} | undefined;
  multiCookerDelayTimer: undefined;
  multiCookerRecipes: RecipesOfDevice;
  multiCookerRadio: undefined;
  multiCookerRadioStationName: {stationId: number};
};
