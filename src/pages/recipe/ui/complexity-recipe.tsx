/*
 * Shows the difficulty of a recipe as a tile: a hat in a round badge, the name of the difficulty,
 * and a hint under it. The name arrives as Russian text and serves both as the title and as the
 * key for finding the hint.
 */
import {StyleSheet, View} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {Box, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

/**
 * The keys must match the incoming name letter for letter. For a name that is not here the lookup
 * gives undefined, and the hint line stays without text.
 */
const hints = new Map([
  ['Простой рецепт', 'C этим рецептом справится каждый'],
  ['Рецепт средней сложности', 'Требуются средние навыки готовки'],
  ['Сложный рецепт', 'Требуются хорошие навыки готовки'],
]);

export const ComplexityRecipe = ({complexityName = ''}: {complexityName?: string}) => {
  const {layer, text} = useTheme().palette;
  return (
    <View style={[styles.tile, {backgroundColor: layer.secondary}]}>
      <View style={[styles.badge, {backgroundColor: layer.primary}]}>
        <CooksHat color={text.primary} />
      </View>
      <Box flex={1}>
        <Typography variant="title2" numberOfLines={1}>
          {complexityName}
        </Typography>
        <Typography variant="caption1" numberOfLines={1} color={text.secondary}>
          {hints.get(complexityName)}
        </Typography>
      </Box>
    </View>
  );
};

/**
 * The fill comes from the caller, so the hat follows the text colour of the theme. Width and
 * height equal the viewBox, so one unit of the path is one point on screen.
 */
const CooksHat = ({color}: {color: string}) => (
  <Svg width={30} height={24} viewBox="0 0 30 24">
    <Path
      fill={color}
      d="M8 15C3 15 1 11 2 7.5 3.5 4 7 3 10 4.5 11.5 0 18.5 0 20 4.5 23 3 26.5 4 28 7.5 29 11 27 15 22 15v3H8ZM8 20h14v3H8Z"
    />
  </Svg>
);

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 12,
    padding: 12,
    borderRadius: 12,
  },
  badge: {width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center'},
});
