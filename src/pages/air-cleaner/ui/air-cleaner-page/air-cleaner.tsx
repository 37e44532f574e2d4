import {statusTextMap} from '@/entities/air-cleaner';
import {getPropString} from '@/shared/lib/props';
import {BaseCard, Box} from '@/shared/ui/atoms';
import {AirCleaningStatus} from '@/shared/ui/organisms/air-cleaning-status';
import {ApplianceSkeleton, BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {Actions, type ActionsProps} from '../actions';
import {AirCleanerFlowRate, type AirCleanerFlowRateProps} from '../air-cleaner-flow-rate';
import {AirCleanerSettings, type AirCleanerSettingsProps} from '../air-cleaner-settings';
import {rings} from './rings';

export type AirCleanerProps = ActionsProps &
  Pick<AirCleanerSettingsProps, 'dpMap' | 'isAutoFanSpeed' | 'onChangeAutoFanSpeed'> &
  Pick<AirCleanerFlowRateProps, 'fanSpeed'> & {
    isLoading: boolean;
    /** What is left on the stop timer. */
    timeHours: number;
    timeMinutes: number;
    /** What is left of the filter, in percent. */
    filter: number;
    airQuality: string;
    /** Whether the lamp is on. */
    isChangeUv: boolean;
    onChangeUv: (isOn: boolean) => void;
    onFanSpeed: (speed: number) => void;
  };

export const AirCleaner = ({isLoading, ...props}: AirCleanerProps) =>
  isLoading ? <ApplianceSkeleton /> : <AirCleanerPage {...props} />;

const AirCleanerPage = (props: Omit<AirCleanerProps, 'isLoading'>) => {
  const {status, dpMap, isAutoFanSpeed} = props;
  const isIdle = status === 'READY' || status === 'NOT_AVAILABLE';
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <BaseCard m={12} p={12}>
        <AirCleaningStatus
          statusText={getPropString(statusTextMap, props.airQuality)}
          {...rings[status]}
          timeHours={props.timeHours}
          timeMinutes={props.timeMinutes}
          filter={props.filter}
          delayedHours={0}
          delayedMinutes={0}
        />
      </BaseCard>
      <Actions {...props} />
      <BottomSheetTemplate>
        <Box style={{gap: 8}}>
          <AirCleanerSettings
            dpMap={dpMap}
            isUvLamp={props.isChangeUv}
            isAutoFanSpeed={isAutoFanSpeed}
            disabled={isIdle}
            onChangeUvLamp={props.onChangeUv}
            onChangeAutoFanSpeed={props.onChangeAutoFanSpeed}
          />
          {'fan_speed_enum' in dpMap && (
            <AirCleanerFlowRate
              fanSpeed={props.fanSpeed}
              disabled={isIdle || isAutoFanSpeed}
              onChangeFanSpeed={props.onFanSpeed}
            />
          )}
        </Box>
      </BottomSheetTemplate>
    </PageTemplate>
  );
};
