/*
 * Runs the radio page of a multicooker. useAppliance keeps the state with reduceRadio, fed by
 * GetFullRadio readings and by what the page tells. The stations live in useRadio: they reach the
 * reducer as traits, and updateStation is handed over as the way to remember a change. Separately,
 * an effect learns the saved stations from the appliance and puts them into the same store with
 * updateStations.
 */
import {useEffect} from 'react';
import {useAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {
  canSave,
  newRadio,
  readStations,
  reduceRadio,
  useMultiCookerParameters,
  useRadio,
} from '@/entities/multi-cooker';
import {MultiCookerRadio} from '@/pages/multi-cooker-radio';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useHandler} from '@/shared/lib/handlers';
import {keepTrying} from '@/shared/lib/keep-trying';
import {useMove} from '@/shared/routes';
import {useWayBackWhenLost} from '@/widgets/device-screen';
import type {MultiCookerRoutes} from '../routes';

export const MultiCookerRadioConnector = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const {stations, updateStation, updateStations} = useRadio(device);
  const {multiCookerRadioStateMap} = useMultiCookerParameters(device);
  const {state, tell, onRetry} = useAppliance({
    link,
    initial: newRadio,
    reduce: reduceRadio,
    traits: {multiCookerRadioStateMap, stations},
    remember: updateStation,
    reads: ['GetFullRadio'],
    read: link => link.send('GetFullRadio'),
    rhythm: 'always',
  });
  const {to} = useMove<MultiCookerRoutes>();
  useWayBackWhenLost(device);
  useTrackScreenView({screenClass: 'devices', screen: 'multicookerRadio'});

  // The stations are asked for only while the link can take GetSavedFrequency; until then the page
  // shows those that useRadio holds.
  const hasStations = link.can('GetSavedFrequency');
  const learnStations = useHandler(async () => {
    const kept = await readStations(link);
    // Throwing turns a missing answer into a failure that keepTrying can notice, and it keeps
    // updateStations from being called with nothing.
    if (!kept) throw new Error('The stations were not told');
    updateStations(kept);
  });
  // What keepTrying returns serves as the effect's cleanup, so it runs on unmount and when the
  // link gains or loses the command.
  useEffect(() => (hasStations ? keepTrying(learnStations) : undefined), [hasStations, learnStations]);

  return (
    <MultiCookerRadio
      {...state.tuning.shown}
      status={state.status}
      isLoading={state.isLoading}
      onRetry={onRetry}
      stations={stations}
      isSaveMode={canSave(state, stations)}
      onStart={() => tell({type: 'start'})}
      onStop={() => tell({type: 'stop'})}
      onChangeVolume={volume => tell({type: 'setVolume', volume})}
      onStartAutoScan={() => tell({type: 'search'})}
      onStopAutoScan={() => tell({type: 'endSearch'})}
      onSetFrequency={frequency => tell({type: 'tune', frequency})}
      onSelectStation={stationId => tell({type: 'select', stationId})}
      onSaveStation={stationId => tell({type: 'save', stationId})}
      onRenameStation={stationId => to('multiCookerRadioStationName', {stationId})}
    />
  );
};
