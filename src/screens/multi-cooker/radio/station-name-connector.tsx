/*
 * Renames one radio station. It is looked up by the route's stationId among the stations of
 * useRadio, and save stores a copy with the new name before going back.
 */
import type {LocalDevice} from '@/entities/device';
import {useRadio} from '@/entities/multi-cooker';
import {MultiCookerRadioStationName} from '@/pages/multi-cooker-radio-station-name';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';

type Props = {device: LocalDevice; stationId: number};

/** The names of the stations are the phone's own: the appliance keeps none. */
export const MultiCookerRadioStationNameConnector = ({device, stationId}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: 'multicookerRadioName'});
  const {stations, updateStation} = useRadio(device);
  const {back} = useMove();
  const station = stations.find(station => station.stationId === stationId);
  const save = (name: string) => {
    // If no station has this id, the page shows an empty name and save does nothing, not even
    // leave the page.
    if (!station) return;
    updateStation({...station, name});
    back();
  };
  return (
    <MultiCookerRadioStationName
      stationName={station?.name ?? ''}
      existedStations={stations.map(({name}) => name)}
      onStationSave={save}
    />
  );
};
