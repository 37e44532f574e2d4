import {ActivityIndicator, StyleSheet} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import {useAnsweredPress} from '@/shared/lib/use-answered-press';
import {Icon, TouchableOpacity} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

export type PowerButtonProps = {
  isOn: boolean;
  /** The appliance cannot be reached. */
  isDisabled?: boolean;
  /** When it returns a promise, the button shows until its end that the press was heard. */
  onPress: () => unknown;
};

/** Lies beside the card's content, so that a press on it does not open the device. */
export const PowerButton = ({of, isOn, isDisabled, onPress}: PowerButtonProps & {of: string}) => {
  const {palette} = useTheme();
  const {press, isWaiting} = useAnsweredPress(isOn, onPress, isOn);
  return (
    <TouchableOpacity
      role="switch"
      aria-label={`Питание: ${of}`}
      aria-checked={isOn}
      aria-busy={isWaiting}
      disabled={isDisabled}
      hitSlop={getInsets(8)}
      onPress={press}
      style={[styles.button, {backgroundColor: palette.button.disableSecondary}]}
    >
      {isWaiting ? (
        <ActivityIndicator size={24} color={palette.icon.disable} />
      ) : (
        <Icon name="IconPowerOff" size={24} color={isOn ? 'primary' : 'disable'} />
      )}
    </TouchableOpacity>
  );
};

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
