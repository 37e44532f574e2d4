/*
 * Builds the humidifier's main page from its latest report: a humidity dial, the current program,
 * the power buttons and a sheet of further controls. Values are read out of state with fallbacks,
 * and dpMap decides which of the optional controls appear. Changes go out through callbacks, and
 * the page keeps no copy of the settings. The dial needs extra care because its cursor can stand
 * at a pick that the humidifier has not taken over; a hook moves it back to the reported humidity
 * with each report, or after a wait.
 */
import {useEffect, useReducer, useRef} from 'react';
import {findProgram} from '@/entities/humidifier';
import {getPropBoolean, getPropNumber, getPropString} from '@/shared/lib/props';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton, ProgramCard} from '@/shared/ui/molecules';
import type {DialHandle} from '@/shared/ui/organisms/arc-dial';
import {HumidityPicker} from '@/shared/ui/organisms/humidity-picker';
import {ApplianceSkeleton, BottomSheetTemplate, CardWithActions, PageTemplate} from '@/shared/ui/templates';
import {HumidifierOptions, type HumidifierOptionsProps} from '../humidifier-options';
import {HumidityAir} from '../humidity-air';
import {PowerRow, type PowerRowProps} from '../power-row';
import {WaterLevel} from '../water-level';

export type HumidifierProps = Omit<HumidifierOptionsProps, 'state'> &
  Pick<PowerRowProps, 'onStartPress' | 'onStopPress' | 'onSchedulePress'> & {
    isLoading: boolean;
    /** What the humidifier reports, by the keys of `dpMap`; none while it is out of reach. */
    state?: object;
    /** It is known to be out of reach. */
    disabled: boolean;
    /** Percent. */
    water_level_current?: number;
    /**
     * Lower end of the dial in percent, 40 when not given.
     */
    minHumidity?: number;
    /**
     * Upper end of the dial in percent, 80 when not given.
     */
    maxHumidity?: number;
    /**
     * Called with the picked percent just after the wait for a report has begun.
     */
    onChangeHumidity: (percent: number) => void;
    onHumidifierProgrammPress: () => void;
    onHumidifierLightPress: () => void;
    /** From 1 to 6. */
    onChangeSprayLevel: (level: number) => void;
    /** From 1 to 3. */
    onChangeSprayVolume: (volume: number) => void;
  };

/**
 * The split keeps the dial's ref and effects out of the loading phase: they start together with
 * the dial itself.
 */
export const Humidifier = ({isLoading, ...props}: HumidifierProps) =>
  isLoading ? <ApplianceSkeleton /> : <HumidifierPage {...props} />;

const HumidifierPage = (props: Omit<HumidifierProps, 'isLoading'>) => {
  const {state, dpMap, disabled, minHumidity = 40, maxHumidity = 80} = props;
  const program = findProgram(getPropString(state, 'spray_mode'));
  // The humidity to reach, not the measured one, which comes from humidity_current. The cursor
  // also returns to this number.
  const humidity = getPropNumber(state, 'humset', 0);
  // The whole report goes in beside the number, so that a new report with the same humidity still
  // moves the cursor. If 50 is reported, 60 is picked and the next report says 50 again, the
  // cursor goes back to 50.
  const {picker, waitForReport} = useReportedCursor(humidity, state);
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box alignItems="center" my={12}>
        <HumidityPicker
          ref={picker}
          value={humidity}
          currentValue={getPropNumber(state, 'humidity_current', 0)}
          valueTemperature={getPropNumber(state, 'temp_current', 0)}
          isShowTemperature={'temp_current' in dpMap && !disabled}
          minValue={minHumidity}
          maxValue={maxHumidity}
          maxSetValue={80}
          disabled={disabled}
          statusText="Увлажнить до"
          onChange={percent => {
            waitForReport();
            props.onChangeHumidity(percent);
          }}
        />
      </Box>
      <Box mx={12} mb={12}>
        <CardWithActions color="primary" title="Программа" onTitlePress={props.onHumidifierProgrammPress}>
          <Box flexDirection="row" flexWrap="wrap" p={12} style={{gap: 8}}>
            <ProgramCard title="Программа" subtitle={program.title} />
            <ProgramCard title="Увлажнение" subtitle={program.humidification} />
          </Box>
        </CardWithActions>
      </Box>
      <PowerRow
        {...props}
        isOn={getPropBoolean(state, 'power', false)}
        hasStopTimer={getPropString(state, 'countdown_set') !== 'cancel'}
      />
      <BottomSheetTemplate>
        <Box style={{gap: 8}}>
          {'level_current' in dpMap && <WaterLevel percent={props.water_level_current} />}
          {'level' in dpMap && (
            <HumidityAir
              humidity={Number(getPropString(state, 'level', '').match(/^level_([1-6])$/)?.[1] ?? 1)}
              captions={['1', '2', '3', '4', '5', '6']}
              disabled={disabled}
              onChange={props.onChangeSprayLevel}
            />
          )}
          {'spray_volume' in dpMap && (
            <HumidityAir
              humidity={getPropNumber(state, 'spray_volume', 1)}
              captions={['Низкий', 'Средний', 'Высокий']}
              disabled={disabled}
              onChange={props.onChangeSprayVolume}
            />
          )}
          {'work_mode' in dpMap && (
            <DeviceButton
              size="large"
              variant="secondary"
              icon="IconLightOn"
              title="Подсветка"
              isDisabled={disabled}
              onPress={props.onHumidifierLightPress}
            />
          )}
          {!disabled && <HumidifierOptions {...props} />}
        </Box>
      </BottomSheetTemplate>
    </PageTemplate>
  );
};

/** How long a picked humidity stays on show while the humidifier still reports the old one. */
const PATIENCE_MS = 5000;

/** Keeps the picker's cursor at what the humidifier says. */
const useReportedCursor = (humidity: number, state?: object) => {
  // Null while no dial is mounted, hence the optional calls below.
  const picker = useRef<DialHandle>(null);
  // Counts the picks rather than setting a flag, so that a second pick changes the value too and
  // starts the wait afresh, even for the same percent.
  const [picks, waitForReport] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each report the cursor belongs where it says
  useEffect(() => picker.current?.setValue(humidity), [state, humidity]);
  // Covers the case in which no report follows a pick. A further pick clears the running timer, so
  // picks at 0 and 3000 ms lead to a single move at 8000 ms. A change of the reported humidity
  // restarts the wait as well, so the timer cannot bring back an outdated number.
  useEffect(() => {
    // Nothing has been picked yet, so mounting starts no timer.
    if (picks === 0) return;
    const giveUp = setTimeout(() => picker.current?.setValue(humidity), PATIENCE_MS);
    // Runs before the next wait and on unmounting, so at most one timer is pending.
    return () => clearTimeout(giveUp);
  }, [picks, humidity]);
  return {picker, waitForReport};
};
