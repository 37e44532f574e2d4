/*
 * Two checkboxes that differ only in their pictures and share one pressable part. Neither
 * remembers its value: a press reports to the parent, and the mark changes only when the parent
 * passes a new `value`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TouchableOpacity, type TouchableOpacityProps} from '../../atoms';
import {useControlName} from '../../atoms/control-name';
import {IconCheckboxActive, IconCheckboxDisabled, IconCheckOffAll, IconCheckOnAll} from '../../icons';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {useTheme} from '../../theme';

export type CheckboxProps = Omit<TouchableOpacityProps, 'onPress' | 'disabled' | 'children'> &
  SpacingProps & {
    value?: boolean;
    isDisabled?: boolean;
    /** Hears of the value as it was, before `onChange`. */
    onPress?: (value: boolean) => void;
    /** Hears of the new value. */
    onChange?: (value: boolean) => void;
  };

/**
 * EmptyBox gets all the props but reads only `isDisabled`.
 */
export const Checkbox = (props: CheckboxProps) => (
  <Tickable {...props} ticked={<IconCheckboxActive size={24} />} empty={<EmptyBox {...props} />} />
);

/** The box that ticks all others. */
export const CheckboxAll = (props: CheckboxProps) => (
  <Tickable {...props} ticked={<IconCheckOnAll />} empty={<IconCheckOffAll />} />
);

type Looks = {ticked: ReactNode; empty: ReactNode};

/**
 * `aria-label` is set after the spread so that the name found by `useControlName` wins over one
 * that the spread may carry.
 */
const Tickable = ({
  value = false,
  isDisabled = false,
  onPress,
  onChange,
  ticked,
  empty,
  ...props
}: CheckboxProps & Looks) => {
  const name = useControlName(props['aria-label']);
  // From an empty box `onPress` hears false and then `onChange` hears true; both are computed from
  // the value of the current render.
  const press = () => {
    onPress?.(value);
    onChange?.(!value);
  };
  // Both kinds show the same mark when ticked and disabled. An empty box takes care of its own
  // disabled look, if it has one.
  const mark = isDisabled ? <IconCheckboxDisabled size={24} /> : ticked;
  return (
    <TouchableOpacity
      role="checkbox"
      aria-checked={value}
      disabled={isDisabled}
      onPress={press}
      {...resolveStyleProps(props, styles.area)}
      aria-label={name}
    >
      {value ? mark : empty}
    </TouchableOpacity>
  );
};

const EmptyBox = ({isDisabled}: CheckboxProps) => {
  const {disableSecondary} = useTheme().palette.button;
  return (
    <View
      style={[styles.box, {borderColor: disableSecondary}, isDisabled && {backgroundColor: disableSecondary}]}
    />
  );
};

const styles = StyleSheet.create({
  area: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center'},
  box: {width: 20, height: 20, borderWidth: 2, borderRadius: 4},
});
