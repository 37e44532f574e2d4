import {useIsFocused} from '@react-navigation/native';
import {useMemo} from 'react';
import {useFeatureToggle} from '@/entities/remote-config';
import type {Room} from '@/entities/room';
import {HeaderSkeleton} from './header-skeleton';
import {MainHeader, type MainHeaderProps} from './main-header';
import {mapRoomsToTabs} from './map-rooms-to-tabs';

export type MainHeaderConnectorProps = Omit<
  MainHeaderProps,
  'roomTabs' | 'isNotificationsAvailable' | 'isFocused'
> & {rooms: Room[]; isLoading: boolean};

export const MainHeaderConnector = ({rooms, isLoading, ...props}: MainHeaderConnectorProps) => {
  const [isNotificationsAvailable] = useFeatureToggle(['is_notifications_available_v2']);
  const roomTabs = useMemo(() => mapRoomsToTabs(rooms), [rooms]);
  const isFocused = useIsFocused();
  if (isLoading) return <HeaderSkeleton />;
  return <MainHeader {...props} {...{roomTabs, isNotificationsAvailable, isFocused}} />;
};
