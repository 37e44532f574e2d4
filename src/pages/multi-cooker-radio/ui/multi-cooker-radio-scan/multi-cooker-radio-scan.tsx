/*
 * Offers an automatic scan and a picker of frequencies side by side. The picker wraps both
 * buttons, because its render callback supplies the function that opens it, which the manual
 * button uses as its press handler.
 */
import type {PickerItem} from '@/shared/lib/picker-lists';
import {useDeliberatePress} from '@/shared/lib/use-deliberate-press';
import {BaseCard} from '@/shared/ui/atoms';
import {DeviceButtonRow} from '@/shared/ui/molecules';
import {Picker} from '@/shared/ui/organisms';

export type MultiCookerRadioScanProps = {
  disabled: boolean;
  /** It is looking for a station. */
  isAutoScan: boolean;
  /**
   * Turned into a number and back to one decimal, so "104.8" and "104.80" both match the picker
   * item "104.8".
   */
  frequency: string;
  onAutoScanPress: () => void;
  onSetFrequency: (frequency: string) => void;
};

/** Two ways to another station. */
export const MultiCookerRadioScan = ({
  disabled,
  isAutoScan,
  frequency,
  onAutoScanPress,
  onSetFrequency,
}: MultiCookerRadioScanProps) => {
  const scan = useDeliberatePress(isAutoScan, onAutoScanPress, isAutoScan);
  return (
    <BaseCard p={12}>
      <Picker
        data={frequencies}
        value={itemOf(Number(frequency))}
        onSelect={({value}) => onSetFrequency(String(value))}
        render={open => (
          <DeviceButtonRow
            buttons={[
              {
                icon: 'IconVoice',
                variant: isAutoScan ? 'primary' : 'secondary',
                title: 'Сканировать',
                description: 'Автоматический поиск ближайшей станции',
                isDisabled: disabled,
                onPress: scan,
              },
              {
                icon: 'IconSearch',
                variant: 'secondary',
                title: 'Вручную',
                description: 'Ручной поиск доступных станций',
                isDisabled: disabled,
                onPress: open,
              },
            ]}
          />
        )}
      />
    </BaseCard>
  );
};

/**
 * Label and value are the same text with one decimal: 76 becomes "76.0". Rounding also removes
 * floating-point noise from the computed steps. It must stay above the list of frequencies, which
 * calls it while the module loads.
 */
const itemOf = (frequency: number): PickerItem => ({
  label: frequency.toFixed(1),
  value: frequency.toFixed(1),
});

/**
 * Both ends are in the list: (108 - 76) * 10 + 1 gives 321 items, and step 288 is 104.8.
 */
const LOWEST = 76;
const HIGHEST = 108;

/** In steps of 0.1 MHz. */
const frequencies = Array.from({length: (HIGHEST - LOWEST) * 10 + 1}, (_, step) =>
  itemOf(LOWEST + step / 10),
);
