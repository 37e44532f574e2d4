/*
 * Draws the kettle's page: temperature picker, presets, power button and sheet. The status decides
 * what can be used, and the temperature and presets are open to change just while the kettle is
 * idle. Choices go out through callbacks and come back as props. The picker has a cursor of its
 * own, so the page remembers the last pick and moves the cursor only when the temperature changes
 * from elsewhere, such as through a preset.
 */
import {useEffect, useRef} from 'react';
import {Box} from '@/shared/ui/atoms';
import {PresetRow} from '@/shared/ui/molecules';
import type {DialHandle} from '@/shared/ui/organisms/arc-dial';
import {TemperaturePicker} from '@/shared/ui/organisms/temperature-picker';
import {PageTemplate} from '@/shared/ui/templates';
import {KettleSheet, type KettleSheetProps} from '../kettle-sheet';
import {KettleSkeleton} from '../kettle-skeleton';
import {PowerButton, type PowerButtonProps} from '../power-button';

export type Preset = {id: string; name: string; value: number; unit: string};

export type KettleProps = PowerButtonProps &
  KettleSheetProps & {
    isLoading: boolean;
    /** Of the water, in °C. */
    currentTemperature: number;
    /** 100 boils. */
    selectedTemperature: number;
    /**
     * Lower end of the picker; the upper end is fixed at 100.
     */
    minSelectedTemperature: number;
    presets: Preset[];
    activePresetId?: string | null;
    onSelectPreset: (id: string) => void;
    onChangeTemperature: (temperature: number) => void;
  };

export const Kettle = ({isLoading, ...props}: KettleProps) =>
  isLoading ? <KettleSkeleton /> : <KettlePage {...props} />;

const KettlePage = (props: Omit<KettleProps, 'isLoading'>) => {
  const {status, selectedTemperature} = props;
  const isReachable = status !== 'NOT_AVAILABLE';
  // A kettle off its base counts as idle too, so a temperature can be chosen before it is put
  // back.
  const isIdle = status === 'READY' || status === 'NOT_BASE';
  const picker = useRef<DialHandle>(null);
  // A ref, so that noting a pick causes no render. It starts at the current temperature, which
  // keeps the first run of the effect from moving the picker.
  const picked = useRef(selectedTemperature);
  useEffect(() => {
    // The picker shows what was picked with it; moving it there would stop it on its way to the next step.
    if (selectedTemperature !== picked.current) picker.current?.setValue(selectedTemperature);
    // Keeps later comparisons right. After a pick of 60 the prop turns 60 and nothing moves; a
    // preset of 90 then differs, moves the picker and is noted here.
    picked.current = selectedTemperature;
  }, [selectedTemperature]);
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box alignItems="center" mt={12}>
        <TemperaturePicker
          ref={picker}
          value={selectedTemperature}
          currentValue={props.currentTemperature}
          minValue={props.minSelectedTemperature}
          maxValue={100}
          maxSetValue={90}
          disabled={!isReachable}
          isLocked={!isIdle}
          hideCurrentValue={status === 'NOT_BASE'}
          statusText={statusTexts[status]}
          onChange={value => {
            // Noted before the callback, so that the effect already finds it when the new
            // temperature arrives.
            picked.current = value;
            props.onChangeTemperature(value);
          }}
        />
      </Box>
      <Box my={12}>
        <PresetRow
          presets={props.presets.map(({id, name, value, unit}) => ({
            id,
            title: name,
            caption: `${value} ${unit}`,
          }))}
          activeId={props.activePresetId}
          isDisabled={!isIdle}
          onSelect={props.onSelectPreset}
        />
      </Box>
      <PowerButton {...props} />
      <KettleSheet {...props} />
    </PageTemplate>
  );
};

/**
 * Both idle statuses share one text, and an unreachable kettle has none.
 */
const statusTexts = {
  NOT_AVAILABLE: undefined,
  READY: 'Нагреть до',
  NOT_BASE: 'Нагреть до',
  ON: 'Нагревается до',
};
