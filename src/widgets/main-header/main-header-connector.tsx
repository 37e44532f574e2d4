/*
 * Decides between a grey header and the real one, and gathers what the real one needs besides the
 * caller's props: the tabs made from rooms, the notifications toggle and the focus of the screen.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useMemo, useState} from 'react';
import {useFeatureToggle} from '@/entities/remote-config';
import type {Room} from '@/entities/room';
import {HeaderSkeleton} from './header-skeleton';
import {MainHeader, type MainHeaderProps} from './main-header';
import {mapRoomsToTabs} from './map-rooms-to-tabs';

export type MainHeaderConnectorProps = Omit<
  MainHeaderProps,
  'roomTabs' | 'isNotificationsAvailable' | 'isFocused'
> & {rooms: Room[]; isLoading: boolean};

/** How long the first data may take before whoever waits gets the buttons: the settings need no data. */
const PATIENCE_MS = 3000;

export const MainHeaderConnector = ({rooms, isLoading, ...props}: MainHeaderConnectorProps) => {
  const [isNotificationsAvailable] = useFeatureToggle(['is_notifications_available_v2']);
  // The tabs stay the same array until rooms changes identity.
  const roomTabs = useMemo(() => mapRoomsToTabs(rooms), [rooms]);
  const isFocused = useIsFocused();
  // Nothing sets it back, so once the wait has run out, a later load no longer brings the
  // skeleton.
  const [isLate, setIsLate] = useState(false);
  // Loading that ends after 2 seconds clears the timer and isLate stays false, so the next load
  // may again show the skeleton for the full 3 seconds. The cleanup also keeps the timer from
  // firing after unmount.
  useEffect(() => {
    if (!isLoading) return;
    const patience = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(patience);
  }, [isLoading]);
  if (isLoading && !isLate) return <HeaderSkeleton />;
  return <MainHeader {...props} {...{roomTabs, isNotificationsAvailable, isFocused}} />;
};
