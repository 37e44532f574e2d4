import {StyleSheet} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import {useDeliberatePress} from '@/shared/lib/use-deliberate-press';
import {Icon, TouchableOpacity} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

export type PowerButtonProps = {
  isOn: boolean;
  /** The appliance cannot be reached. */
  isDisabled?: boolean;
  onPress: () => void;
};

/** Lies beside the card's content, so that a press on it does not open the device. */
export const PowerButton = ({of, isOn, isDisabled, onPress}: PowerButtonProps & {of: string}) => (
  <TouchableOpacity
    role="switch"
    aria-label={`Питание: ${of}`}
    aria-checked={isOn}
    disabled={isDisabled}
    hitSlop={getInsets(8)}
    onPress={useDeliberatePress(isOn, onPress)}
    style={[styles.button, {backgroundColor: useTheme().palette.button.disableSecondary}]}
  >
    <Icon name="IconPowerOff" size={24} color={isOn ? 'primary' : 'disable'} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
