/*
 * Picks a title and a text by a numeric id and sets them in the middle of the free space, with an
 * icon for some notices. The box fills its container by growing, so it needs a parent with room to
 * grow into, such as the content of the recipes list.
 */
import {useWindowDimensions} from 'react-native';
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

/**
 * hasIcon also decides the placement: centred with an icon, pushed down from the top without one.
 */
type Notice = {title: string; text: string; hasIcon?: boolean};

/**
 * Serves any id that otherNotices does not hold, including the 1 that the recipes list passes, so
 * an unknown id still gets a message.
 */
const nothingFound: Notice = {
  title: 'Таких рецептов мы еще не придумали',
  text: 'Попробуйте изменить условия поиска, или воспользуйтесь подборками',
  hasIcon: true,
};

const otherNotices = new Map<number, Notice>([
  [
    2,
    {
      title: 'Вы пока что не добавили для данного устройства рецепты в избранное',
      text: 'На этом экране отобразится список рецептов, как только вы их добавите',
    },
  ],
  [
    3,
    {
      title: 'Не удалось распознать параметры для рецепта',
      text: 'Попробуйте открыть другой рецепт',
      hasIcon: true,
    },
  ],
]);

/** Stands where recipes would be. By its id it says that there are no favourites (2), or no program for one (3). */
export const RecipeNotFound = ({id}: {id: number}) => {
  // Matters only to a notice without an icon, which starts at half of what the window has beyond
  // 500. A height of 800 gives 150; 400 would give -50, which is raised to 0.
  const {height} = useWindowDimensions();
  const {title, text, hasIcon} = otherNotices.get(id) ?? nothingFound;
  return (
    <Box
      flexGrow={1}
      alignItems="center"
      justifyContent={hasIcon ? 'center' : 'flex-start'}
      pt={hasIcon ? 0 : Math.max(0, (height - 500) / 2)}
      style={{gap: 12}}
    >
      {hasIcon && <Icon name="IconChief" />}
      <Typography variant="h1" textAlign="center">
        {title}
      </Typography>
      <Typography variant="text2" textAlign="center" color={useTheme().palette.text.secondary}>
        {text}
      </Typography>
    </Box>
  );
};
