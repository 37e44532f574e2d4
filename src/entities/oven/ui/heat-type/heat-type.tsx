/*
 * Draws a row of three radio buttons, one for each place the oven can heat from. Nothing is kept
 * here: the choice comes in through `heatType`, and a press only hands the id to `onPress`, so the
 * mark moves once the parent passes the new value back.
 */
import {BaseCard, Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';
import type {OvenHeatType} from '../../codes';

export type HeatTypeProps = {
  heatType: OvenHeatType;
  disabled?: boolean;
  onPress: (heatType: OvenHeatType) => void;
};

/** From where the oven heats. */
export const HeatType = ({heatType, disabled, onPress}: HeatTypeProps) => {
  const {text} = useTheme().palette;
  return (
    <BaseCard color="secondary" flexDirection="row">
      {heatTypes.map(({id, title, icon}) => {
        const isActive = id === heatType;
        return (
          <TouchableOpacity
            key={id}
            role="radio"
            aria-checked={isActive}
            disabled={disabled}
            onPress={() => onPress(id)}
            style={{flex: 1, alignItems: 'center', gap: 4, paddingVertical: 12}}
          >
            <Icon name={icon} size={40} color={isActive ? 'accent' : 'disable'} />
            <Typography variant="caption1" color={disabled && !isActive ? text.disable : text.primary}>
              {title}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </BaseCard>
  );
};

/**
 * `as const` keeps each id literal. Widened to a plain string it would no longer fit the
 * `OvenHeatType` that `onPress` takes.
 */
const heatTypes = [
  {id: 'TOP', title: 'Сверху', icon: 'IconHeatTypeTop'},
  {id: 'BOTTOM', title: 'Снизу', icon: 'IconHeatTypeBottom'},
  {id: 'BOTH', title: 'Верх и низ', icon: 'IconHeatTypeBoth'},
] as const;
