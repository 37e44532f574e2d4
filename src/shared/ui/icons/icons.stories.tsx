import {ScrollView, Text, View} from 'react-native';
import {useTheme} from '../theme';
import {icons} from './icons';

export default {title: 'ui/Icons'};

export const IconsStory = () => {
  const {palette, typography} = useTheme();
  return (
    <ScrollView contentContainerStyle={{flexGrow: 1}}>
      <View
        style={{
          flexGrow: 1,
          flexDirection: 'row',
          flexWrap: 'wrap',
          backgroundColor: palette.background.primary,
        }}
      >
        {Object.entries(icons).map(([name, Icon]) => (
          <View
            key={name}
            style={{width: '33.33%', padding: 8, alignItems: 'center', justifyContent: 'flex-end'}}
          >
            <Icon size={24} color={palette.icon.primary} />
            <Text numberOfLines={1} style={[typography.caption2, {color: palette.text.primary}]}>
              {Icon.displayName}
            </Text>
          </View>
        ))}
      </View>
    </ScrollView>
  );
};
