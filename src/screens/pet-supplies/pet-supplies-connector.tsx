/*
 * Shows a feeder's main page. The state from `usePetFeeder` goes to the page and, as a status and
 * a fault, to `useApplianceNews`; a change of a manual portion goes straight back to the feeder as
 * a command. The plan and the history are opened as routes of their own.
 */
import {countTrays, nextFeeding, parseMealPlans} from '@/entities/meal-plan';
import {manualPortions, statusFaultMap, statusHeaderTextMap, usePetFeeder} from '@/entities/pet-supplies';
import {PetSupplies} from '@/pages/pet-supplies';
import {useMove} from '@/shared/routes';
import {useApplianceNews} from '@/widgets/device-header';
import type {PetProps} from './pet-props';
import type {PetSuppliesRoutes} from './routes';

export const PetSuppliesConnector = ({tuyaDeviceId, categoryName}: PetProps) => {
  const feeder = usePetFeeder({tuyaDeviceId});
  const {isLoading, isDisabled, isFeedingAwaited, status, dpMap, mealPlan, fault, commands} = feeder;
  const {to} = useMove<PetSuppliesRoutes>();
  useApplianceNews({name: categoryName, status: statusHeaderTextMap[status], fault, faults: statusFaultMap});
  // The next feeding is worked out from the plan text and the time of this render, so it moves on
  // when the component renders again and not by a clock.
  return (
    <PetSupplies
      {...{isLoading, isDisabled, isFeedingAwaited, status, dpMap}}
      {...manualPortions(feeder)}
      textNextFeed={nextFeeding(parseMealPlans(mealPlan, countTrays(dpMap)), new Date())}
      onChangeManualFeed={commands.manualfeedSet}
      onChangeManualFeed2={commands.manualfeed2Set}
      onMealPlanPress={() => to('petSuppliesMealPlan')}
      onPetSuppliesHistoryPress={() => to('petSuppliesHistory')}
    />
  );
};
