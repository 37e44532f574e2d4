import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';
import {useMove} from '@/shared/routes';
import {CloseItem} from './header-items';

/** A cross in the place of the arrow: it leads to the first screen of the stack. */
export const useCloseItem = (isShown: boolean) => {
  const navigation = useNavigation();
  const {toTop} = useMove();
  useLayoutEffect(() => {
    if (isShown) navigation.setOptions({headerLeft: () => <CloseItem onPress={toTop} />});
  }, [navigation, toTop, isShown]);
};
