/*
 * Connects the air cleaner's home page to the state and commands of useAirCleaner. Reported values
 * are reshaped for the page, the countdown into hours and minutes and the speed into a slider
 * place, while presses become commands or moves to the timer pages. Turning on or off also starts
 * a rest of REST_MS, during which hasCurrentProgram is false whatever the status says.
 */
import {statusHeaderTextMap, useAirCleaner} from '@/entities/air-cleaner';
import {AirCleaner} from '@/pages/air-cleaner';
import {splitTime} from '@/shared/lib/time';
import {useRest} from '@/shared/lib/use-rest';
import {useMove} from '@/shared/routes';
import {useApplianceNews} from '@/widgets/device-header';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import type {AirCleanerRoutes} from './routes';

export const AirCleanerConnector = ({tuyaDeviceId, device}: TuyaScreenProps) => {
  const {commands, status, ...state} = useAirCleaner({tuyaDeviceId});
  const {isResting, rest} = useRest(REST_MS);
  const {to} = useMove<AirCleanerRoutes>();
  useApplianceNews({
    name: device?.name ?? '',
    status: statusHeaderTextMap[status],
    fault: state.statusFault,
    faults: {2: 'Необходимо заменить фильтр'},
  });
  const speed = state.statusFanSpeedEnum;
  const {hours, minutes} = splitTime(state.statusCountdownLeft);
  return (
    <AirCleaner
      isLoading={state.isLoading}
      status={status}
      dpMap={state.dpMap}
      hasCurrentProgram={!isResting}
      timeHours={hours}
      timeMinutes={minutes}
      filter={state.statusFilter}
      airQuality={state.statusAirQuality}
      fanSpeed={positions.get(speed)}
      isAutoFanSpeed={speed === 'auto'}
      isChangeUv={state.statusUv}
      onTurnOnPress={() => {
        rest();
        commands.start();
      }}
      onTurnOffPress={() => {
        rest();
        commands.stop();
      }}
      onDelayPress={() => to('airCleanerDelay')}
      onStopTimerPress={() => to('airCleanerStopTimer')}
      onFanSpeed={commands.setFanSpeed}
      onChangeAutoFanSpeed={isOn => commands.setFanSpeed(isOn ? AUTO : LOW)}
      onChangeUv={commands.setUv}
    />
  );
};

const LOW = 0;
/**
 * The command for auto is 3, but the slider shows auto at 1, the place of "mid". A reported "auto"
 * thus gives fanSpeed 1 with isAutoFanSpeed true; switching auto off sends LOW, not the earlier
 * speed.
 */
const AUTO = 3;

/** Where the slider stands at each speed. */
const positions = new Map([
  ['low', LOW],
  ['mid', 1],
  ['high', 2],
  ['auto', 1],
]);

/** The cleaner takes a while to turn on or off, and to say so. */
const REST_MS = 4000;
