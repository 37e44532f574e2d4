import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useCallback} from 'react';
import {View} from 'react-native';

/** Sets what stands at the right of the screen's header. */
export const useHeaderRight = () => {
  const navigation = useNavigation();
  return useCallback(
    (item: ReactNode) =>
      navigation.setOptions({headerRight: () => <View style={{marginRight: 20}}>{item}</View>}),
    [navigation],
  );
};
