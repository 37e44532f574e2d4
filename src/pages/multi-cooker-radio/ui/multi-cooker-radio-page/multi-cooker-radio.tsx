/*
 * Shows the radio of the multicooker: frequency and volume, the power button, the search for
 * stations and, in a bottom sheet, the stations themselves. It holds no state of its own;
 * everything shown comes from the props and each press goes out through a callback. Before the
 * radio has been read, a retry screen or a skeleton takes the place of the page.
 */
import type {RadioStation} from '@/entities/multi-cooker';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton} from '@/shared/ui/molecules';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {NotRead} from '@/widgets/device-screen';
import {MultiCookerRadioScan} from '../multi-cooker-radio-scan/multi-cooker-radio-scan';
import {MultiCookerRadioSkeleton} from '../multi-cooker-radio-skeleton';
import {MultiCookerRadioStatus} from '../multi-cooker-radio-status/multi-cooker-radio-status';
import {SelectRadio} from '../select-radio/select-radio';

export type MultiCookerRadioProps = {
  isLoading: boolean;
  /** Given when the appliance has not told of its radio. */
  onRetry?: () => void;
  /**
   * 'SEARCH' counts as switched on: the controls stay enabled and the power button offers to stop
   * the radio.
   */
  status: 'OFF' | 'ON' | 'SEARCH';
  stationId: number;
  /**
   * A station with an empty name is listed under its frequency and gets an empty description, so
   * the frequency does not appear twice.
   */
  stations: RadioStation[];
  /** In MHz, as text: "104.8". */
  frequency: string;
  /**
   * From 0 to 15, the range of the slider.
   */
  volume: number;
  /** The stations offer to keep what plays, instead of playing theirs. */
  isSaveMode: boolean;
  onStart: () => void;
  onStop: () => void;
  onChangeVolume: (volume: number) => void;
  onStartAutoScan: () => void;
  onStopAutoScan: () => void;
  onSetFrequency: (frequency: string) => void;
  onSelectStation: (stationId: number) => void;
  onSaveStation: (stationId: number) => void;
  onRenameStation: (stationId: number) => void;
};

export const MultiCookerRadio = ({isLoading, onRetry, ...props}: MultiCookerRadioProps) => {
  // Checked before isLoading, so a failed read shows the retry screen even while loading is set.
  if (onRetry) return <NotRead onRetry={onRetry} />;
  if (isLoading) return <MultiCookerRadioSkeleton />;
  const {status, frequency} = props;
  const isOff = status === 'OFF';
  // Decides which callback the scan button gets: during a search a press stops it, otherwise a
  // press starts one.
  const isAutoScan = status === 'SEARCH';
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box m={12} style={{gap: 12}}>
        <MultiCookerRadioStatus
          disabled={isOff}
          frequency={frequency}
          volume={props.volume}
          onChangeVolume={props.onChangeVolume}
        />
        <DeviceButton
          icon="IconLightningOffOn"
          variant={isOff ? 'primary' : 'additional'}
          title={isOff ? 'Включить' : 'Выключить'}
          description={`Нажмите, чтобы ${isOff ? 'запустить' : 'выключить'} радио`}
          isStop={!isOff}
          onPress={isOff ? props.onStart : props.onStop}
        />
        <MultiCookerRadioScan
          disabled={isOff}
          isAutoScan={isAutoScan}
          frequency={frequency}
          onAutoScanPress={isAutoScan ? props.onStopAutoScan : props.onStartAutoScan}
          onSetFrequency={props.onSetFrequency}
        />
      </Box>
      <BottomSheetTemplate>
        <Box my={16}>
          <SelectRadio
            items={props.stations.map(({stationId, name, frequency}) => ({
              id: stationId,
              title: name || frequency,
              description: name && frequency,
            }))}
            activeId={props.stationId}
            isSaveMode={props.isSaveMode}
            disabled={isOff}
            onSelect={props.onSelectStation}
            onSave={props.onSaveStation}
            onEdit={props.onRenameStation}
          />
        </Box>
      </BottomSheetTemplate>
    </PageTemplate>
  );
};
