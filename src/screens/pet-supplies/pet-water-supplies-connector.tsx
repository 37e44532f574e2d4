/*
 * Shows a fountain's page. The state from `useWaterPetFeeder` is read through typed getters, the
 * controls are wired straight to its commands, and the status goes to `useApplianceNews` with a
 * single fault.
 */
import {fountainFaults, statusHeaderTextMap, useWaterPetFeeder} from '@/entities/pet-supplies';
import {PetWaterSupplies} from '@/pages/pet-water-supplies';
import {getPropBoolean, getPropNumber, getPropString} from '@/shared/lib/props';
import {useApplianceNews} from '@/widgets/device-header';
import type {PetProps} from './pet-props';

export const PetWaterSuppliesConnector = ({tuyaDeviceId, categoryName}: PetProps) => {
  const fountain = useWaterPetFeeder({tuyaDeviceId});
  const {isLoading, isDisabled, status, dpMap, fault, waterLevel, commands} = fountain;
  // The fault is made a string to serve as a key; it is known if `fountainFaults` has a text for
  // it.
  const isKnownFault = getPropString(fountainFaults, String(fault)) !== undefined;
  // A known fault goes first. Otherwise the water level takes its place and is looked up in the
  // same `fountainFaults`, and if there is no level either, the unknown fault is passed after all.
  useApplianceNews({
    name: categoryName,
    status: statusHeaderTextMap[status],
    fault: isKnownFault ? fault : (waterLevel ?? fault),
    faults: fountainFaults,
  });
  // Numbers that are not there are shown as 0 and switches as off, while the water level and the
  // work mode have no such fallback.
  return (
    <PetWaterSupplies
      {...{isLoading, isDisabled, dpMap}}
      waterLevel={getPropString(fountain, 'waterLevel')}
      workMode={getPropString(fountain, 'workMode')}
      filterDays={getPropNumber(fountain, 'filterDays', 0)}
      filterLife={getPropNumber(fountain, 'filterLife', 0)}
      pumpTime={getPropNumber(fountain, 'pumpTime', 0)}
      filterReset={getPropBoolean(fountain, 'filterReset', false)}
      pumpReset={getPropBoolean(fountain, 'pumpReset', false)}
      ledSwitch={getPropBoolean(fountain, 'ledSwitch', false)}
      smartMode={getPropBoolean(fountain, 'smartMode', false)}
      onChangeWorkModeSet={commands.workModeSet}
      onChangeSmartModeSet={commands.smartModeSet}
      onChangeLedSwitchSet={commands.ledSwitchSet}
      onChangeFilterResetSet={commands.filterResetSet}
      onChangePumpResetSet={commands.pumpResetSet}
    />
  );
};
