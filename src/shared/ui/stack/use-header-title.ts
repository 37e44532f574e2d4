import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';

/** For a screen whose header depends on what it shows. */
export const useHeaderTitle = (headerTitle: string) => {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({headerTitle}), [navigation, headerTitle]);
};
