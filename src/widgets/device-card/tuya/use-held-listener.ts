import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {useTuyaDeviceListener} from '@/entities/tuya';
import type {CardProps} from '../card-props';

/**
 * Keeps the device live while the screen is in focus, and while the page that was opened from the card is above it.
 * Returns what a press on the card does.
 */
export const useHeldListener = ({device, onCardPress}: CardProps) => {
  const isOpened = useRef(false);
  const [isFocus, setFocus] = useState(true);

  useFocusEffect(
    useCallback(() => {
      isOpened.current = false;
      setFocus(true);
      return () => setFocus(isOpened.current);
    }, []),
  );
  useTuyaDeviceListener({deviceId: device.hardwareId, isFocus});

  return () => {
    isOpened.current = true;
    onCardPress();
  };
};
