/*
 * Draws a titled card of radio rows from which one value can be picked. The card keeps no choice
 * of its own: a press only reports the value through onSelect, and the mark moves when the caller
 * passes a new current.
 */
import {isSameValue} from '@/shared/lib/picker-lists';
import {Box, Divider, Icon} from '@/shared/ui/atoms';
import type {IconName} from '@/shared/ui/icons';
import {TextItem} from '@/shared/ui/molecules';
import {CardWithActions, SeparatedElements} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

/**
 * Also serves as the React key of its row, so the values of one list must differ even when written
 * as text: 1 and '1' would clash.
 */
type Value = string | number;

export type ChoiceCardProps = {
  title: string;
  /** An empty icon is none; one that is missing is the brand's mark. */
  options: readonly {value: Value; title: string; icon?: IconName | ''}[];
  current?: Value;
  /**
   * Greys the rows and takes away their press handlers; the card and its mark stay visible.
   */
  isDisabled?: boolean;
  onSelect: (value: Value) => void;
};

/** Values of which the appliance has one; no card without any. */
export const ChoiceCard = ({title, options, current, isDisabled, onSelect}: ChoiceCardProps) => {
  const color = isDisabled ? 'disable' : 'accent';
  if (options.length === 0) return null;
  return (
    <CardWithActions title={title} color="secondary">
      <SeparatedElements role="radiogroup" aria-label={title} separatorComponent={Line}>
        {options.map(({value, title: name, icon = 'IconCorvaneC'}) => {
          // Without a current value no row is marked, and the comparison is not even made.
          const isCurrent = current !== undefined && isSameValue(value, current);
          return (
            <TextItem
              key={value}
              role="radio"
              aria-checked={isCurrent}
              variant="bold"
              iconBgColor="primary"
              title={name}
              titleColorVariant={isDisabled ? 'disable' : undefined}
              startIcon={icon ? {name: icon, color} : undefined}
              endAndronment={isCurrent && <Icon name="IconCheckOff" size={24} color={color} />}
              onPress={isDisabled ? undefined : () => onSelect(value)}
            />
          );
        })}
      </SeparatedElements>
    </CardWithActions>
  );
};

const Line = () => (
  <Box px={12}>
    <Divider backgroundColor={useTheme().palette.card.quarternary} />
  </Box>
);
