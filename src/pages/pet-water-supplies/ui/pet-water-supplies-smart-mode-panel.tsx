/*
 * Draws a tile with its hours for each of two water modes and highlights the one that `workMode`
 * names. The tiles do not switch the mode: a press on either calls the same `onPress`. Their least
 * width comes from the title, so they share a row where there is room and wrap where there is not.
 */
import {StyleSheet} from 'react-native';
import {Box, TouchableOpacity, Typography, useWordRoom} from '@/shared/ui/atoms';
import {CardWithActions} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

type Props = {workMode?: string; onPress: () => void};

/**
 * The ids are compared with `workMode` and have to match its values exactly. The hours are plain
 * text and play no part in choosing the current tile.
 */
const modes = [
  {id: 'continuous', title: 'Непрерывный', hours: 'Ежедневно \n06:00-12:00 \n18:00-00:00'},
  {id: 'intermittent', title: 'Прерывистый', hours: 'Ежедневно \n 01:00-06:00 \n 12:00-18:00'},
];

/** What the water does by itself at which hours, and what it does now. A press explains it. */
export const PetWaterSuppliesSmartModePanel = ({workMode, onPress}: Props) => {
  const {colors, layer, text} = useTheme().palette;
  const roomOf = useWordRoom();
  return (
    <CardWithActions title="SMART-РЕЖИМ ПОДАЧИ ВОДЫ" color="primary">
      <Box flexDirection="row" flexWrap="wrap" p={12} style={{gap: 8}}>
        {modes.map(({id, title, hours}) => {
          // A `workMode` that is undefined or unlisted matches neither tile, so none is
          // highlighted.
          const isCurrent = id === workMode;
          const ink = isCurrent ? text.white : text.primary;
          return (
            <TouchableOpacity
              key={id}
              aria-selected={isCurrent}
              onPress={onPress}
              style={[
                styles.tile,
                {
                  minWidth: roomOf(title, 'title2') + 2 * PADDING,
                  backgroundColor: isCurrent ? colors.red.main : layer.secondary,
                },
              ]}
            >
              <Typography variant="title2" color={ink}>
                {title}
              </Typography>
              <Typography variant="caption1" color={ink}>
                {hours}
              </Typography>
            </TouchableOpacity>
          );
        })}
      </Box>
    </CardWithActions>
  );
};

/**
 * Serves as the tile's padding and is counted twice, for left and right, in its least width. Both
 * have to use the same number, or the title would lose the room reckoned for it.
 */
const PADDING = 12;

/**
 * A zero basis with equal growth shares the row evenly, as far as each tile's `minWidth` allows.
 */
const styles = StyleSheet.create({
  tile: {flexGrow: 1, flexBasis: 0, padding: PADDING, borderRadius: 12, gap: 4},
});
