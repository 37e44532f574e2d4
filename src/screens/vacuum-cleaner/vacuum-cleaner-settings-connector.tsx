/*
 * Shows the cleaning options of the vacuum with their current values. A choice goes out as a
 * command at once, without a step for saving.
 */
import {DUST_COLLECTION_RANGE} from '@/entities/device-schedule';
import {useVacuumCleaner} from '@/entities/vacuum-cleaner';
import {VacuumCleanerSettings} from '@/pages/vacuum-cleaner-settings';
import type {TuyaScreenProps} from '@/widgets/device-screen';

export const VacuumCleanerSettingsConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  // The ranges may be missing, and the page then gets empty lists; that of dust collection is a
  // constant. Its passes are sent as text, so 2 becomes '2'.
  const {ranges, suction, dust_collection_num, cistern, mop, commands} = useVacuumCleaner({tuyaDeviceId});
  return (
    <VacuumCleanerSettings
      suctionRange={ranges?.suction ?? []}
      suctionCurrent={suction}
      onSuctionSelect={commands.setSuction}
      dustCollectionRange={DUST_COLLECTION_RANGE}
      dustCollectionCurrent={dust_collection_num}
      onDustCollectionSelect={passes => commands.setDustCollectionNum(String(passes))}
      cisternRange={ranges?.cistern ?? []}
      cisternCurrent={cistern}
      onCisternSelect={commands.setCistern}
      isMop={mop}
    />
  );
};
