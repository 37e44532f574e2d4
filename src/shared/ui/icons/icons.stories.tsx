import {ScrollView} from 'react-native';
import {Box, Typography} from '../atoms';
import {useTheme} from '../theme';
import {icons} from './all-icons';

export default {title: 'ui/Icons'};

export const IconsStory = () => {
  const {palette} = useTheme();
  return (
    <ScrollView contentContainerStyle={{flexGrow: 1}}>
      <Box flexGrow={1} flexDirection="row" flexWrap="wrap" backgroundColor={palette.background.primary}>
        {Object.values(icons).map(Icon => (
          <Box key={Icon.displayName} width="33.33%" p="8px" alignItems="center" justifyContent="flex-end">
            <Icon size={24} color={palette.icon.primary} style={withinCell} />
            <Typography variant="caption2" numberOfLines={1}>
              {Icon.displayName}
            </Typography>
          </Box>
        ))}
      </Box>
    </ScrollView>
  );
};

// Some icons keep their own size whatever is asked for, and one of those is larger than any screen.
const withinCell = {maxWidth: 48, maxHeight: 48};
