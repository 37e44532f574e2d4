import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useCallback} from 'react';
import {View} from 'react-native';

/** Gives a function that puts a button at the right end of the screen's header. */
export const useHeaderButton = () => {
  const navigation = useNavigation();
  return useCallback(
    (button: ReactNode) =>
      navigation.setOptions({headerRight: () => <View style={{marginRight: 20}}>{button}</View>}),
    [navigation],
  );
};
