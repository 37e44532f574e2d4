/*
 * Lets the user pick weekdays singly or through presets. The selection lives with the caller:
 * `days` comes in, and each press sends a whole new array out through `onChange`. Single days and
 * presets are both drawn by `Choice`, which reports the opposite of its present state.
 */
import {StyleSheet, type ViewStyle} from 'react-native';
import {WEEK} from '@/entities/meal-plan';
import {Box, SteadyLetters, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

type Days = readonly string[];

/**
 * `days` has to keep the order of WEEK, since a preset counts as chosen only when both arrays read
 * the same as strings. A press on a day keeps to this by filtering WEEK: with Monday and Friday
 * chosen, pressing Wednesday gives Monday, Wednesday, Friday. Pressing a chosen preset sends an
 * empty array.
 */
type Props = {days: Days; onChange: (days: Days) => void};

/**
 * The slices need WEEK to run from Monday to Sunday: its first five entries are the working days,
 * the rest the weekend.
 */
const presets: {title: string; days: Days}[] = [
  {title: 'ежедневно', days: WEEK},
  {title: 'по будням', days: WEEK.slice(0, 5)},
  {title: 'по выходным', days: WEEK.slice(5)},
];

/** The days of the week, one by one or some at once. */
export const PetSuppliesDaysMealPlan = ({days, onChange}: Props) => (
  <Box style={{gap: 12}}>
    <SteadyLetters>
      <Box flexDirection="row" justifyContent="space-between">
        {WEEK.map(day => (
          <Choice
            key={day}
            title={day}
            isChosen={days.includes(day)}
            style={styles.day}
            onChange={isChosen => onChange(WEEK.filter(one => (one === day ? isChosen : days.includes(one))))}
          />
        ))}
      </Box>
    </SteadyLetters>
    <Box flexDirection="row" flexWrap="wrap" style={{gap: 8}}>
      {presets.map(preset => (
        <Choice
          key={preset.title}
          title={preset.title}
          isChosen={String(preset.days) === String(days)}
          style={styles.preset}
          onChange={isChosen => onChange(isChosen ? preset.days : [])}
        />
      ))}
    </Box>
  </Box>
);

type ChoiceProps = {
  title: string;
  isChosen: boolean;
  style: ViewStyle;
  /**
   * Gets the state wanted after the press, not the one before it.
   */
  onChange: (isChosen: boolean) => void;
};

const Choice = ({title, isChosen, style, onChange}: ChoiceProps) => {
  const {background, colors, text} = useTheme().palette;
  return (
    <TouchableOpacity
      role="checkbox"
      aria-checked={isChosen}
      onPress={() => onChange(!isChosen)}
      style={[
        styles.choice,
        style,
        {borderColor: colors.red.main, backgroundColor: isChosen ? colors.red.main : background.additional},
      ]}
    >
      <Typography variant="subtext" color={isChosen ? text.white : text.secondary}>
        {title}
      </Typography>
    </TouchableOpacity>
  );
};

/**
 * A radius of 20 is half of a day's side of 40, which makes it a circle.
 */
const styles = StyleSheet.create({
  choice: {borderWidth: 1, alignItems: 'center', justifyContent: 'center'},
  day: {width: 40, height: 40, borderRadius: 20},
  preset: {paddingHorizontal: 12, paddingVertical: 4, minHeight: 32, borderRadius: 16},
});
