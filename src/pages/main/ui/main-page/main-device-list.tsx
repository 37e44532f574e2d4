import {type ComponentProps, useLayoutEffect, useRef} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {LocalDevice} from '@/entities/device';
import type {Room} from '@/entities/room';
import {Box, Shield, Typography, useWordRoom} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';
import {DeviceCard} from '@/widgets/device-card';
import {useArrangement} from './use-arrangement';

type MainDeviceListProps = {
  devices: LocalDevice[];
  rooms: Room[];
  activeRoomId: string | null;
  onDevicePress: (device: LocalDevice) => void;
  refreshControl?: ComponentProps<typeof FlatList>['refreshControl'];
};

/** Two cards a row, or one when the letters are large. Only the rows on screen and near it exist. */
export const MainDeviceList = ({
  devices,
  rooms,
  activeRoomId,
  onDevicePress,
  refreshControl,
}: MainDeviceListProps) => {
  const {bottom} = useSafeAreaInsets();
  const {hasSettled, follow} = useArrangement(devices);
  const columns =
    useWindowDimensions().width / 2 < SPACE_IN_CARD + useWordRoom()('Мультиварка', 'title2') ? 1 : 2;
  const list = useRef<FlatList>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each room begins at its top
  useLayoutEffect(() => list.current?.scrollToOffset({offset: 0, animated: false}), [activeRoomId]);
  return (
    <FlatList
      ref={list}
      key={columns}
      data={devices}
      onLayout={follow('list')}
      keyExtractor={({id}) => id}
      numColumns={columns}
      renderItem={({item}) => (
        <View style={columns === 1 ? styles.row : styles.cell} onLayout={follow(item.id)}>
          <DeviceCard device={item} caption={roomOf(item, rooms)} onPress={onDevicePress} />
          {!hasSettled && <Shield />}
        </View>
      )}
      ListEmptyComponent={EmptyRoom}
      refreshControl={refreshControl}
      initialNumToRender={5}
      windowSize={5}
      columnWrapperStyle={columns === 1 ? undefined : styles.row}
      contentContainerStyle={[styles.content, {paddingBottom: bottom}]}
    />
  );
};

const roomOf = ({roomId}: LocalDevice, rooms: Room[]) => rooms.find(({id}) => id === roomId)?.name;

const EmptyRoom = () => (
  <Box flexGrow={1} alignItems="center" justifyContent="center">
    <Typography variant="h1" textAlign="center" color={useTheme().palette.text.disable}>
      {'В этой комнате\nещё нет устройств'}
    </Typography>
  </Box>
);

const SPACE = 8;
/** What a card's name doesn't have of half the window. */
const SPACE_IN_CARD = 32;

const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingTop: SPACE, paddingHorizontal: SPACE},
  // Space that belongs to no row makes the list lose its place, and draw everything.
  row: {justifyContent: 'space-between', paddingBottom: SPACE},
  cell: {width: '49%'},
});
