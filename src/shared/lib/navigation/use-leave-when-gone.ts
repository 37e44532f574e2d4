import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useHandler} from '../handlers';

/** For the page of something that may have been deleted, here or on another phone. It leaves once it is on top. */
export const useLeaveWhenGone = (isGone: boolean, leave: () => void) => {
  const go = useHandler(leave);
  useFocusEffect(
    useCallback(() => {
      if (isGone) go();
    }, [isGone, go]),
  );
};
