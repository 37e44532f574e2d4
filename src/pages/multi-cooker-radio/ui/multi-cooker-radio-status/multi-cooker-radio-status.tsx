/*
 * Shows the current frequency in large type and, below it, a slider for the volume.
 */
import {BaseCard, Box, Typography} from '@/shared/ui/atoms';
import {TextSlider} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

export type MultiCookerRadioStatusProps = {
  /**
   * Affects the slider alone; the frequency stays visible while the radio is off.
   */
  disabled: boolean;
  frequency: string;
  /**
   * The slider takes whole steps from 0 to 15. It shows this value, so the caller has to pass the
   * new one back after onChangeVolume.
   */
  volume: number;
  onChangeVolume: (volume: number) => void;
};

export const MultiCookerRadioStatus = ({
  disabled,
  frequency,
  volume,
  onChangeVolume,
}: MultiCookerRadioStatusProps) => (
  <BaseCard p={12} style={{gap: 8}}>
    <BaseCard color="secondary" p={12} alignItems="center">
      <Typography variant="caption1">Частота</Typography>
      <Typography variant="h0">{frequency}</Typography>
    </BaseCard>
    <CardWithActions title="Громкость">
      <Box py={12}>
        <TextSlider
          aria-label="Громкость"
          startIcon="IconSoundOff"
          endIcon="IconSoundOn"
          minValue={0}
          maxValue={15}
          step={1}
          value={volume}
          isDisabled={disabled}
          onChange={onChangeVolume}
        />
      </Box>
    </CardWithActions>
  </BaseCard>
);
