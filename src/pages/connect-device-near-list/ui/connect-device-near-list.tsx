/*
 * Shows the appliances found nearby, with a waiting page during the search and a result page when
 * nothing was found. The component keeps no state: the caller passes the devices and the loading
 * flag, and gets back the device that was pressed, a wish to search again, or a wish to see all
 * models.
 */
import {FlatList, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {DeviceCategoryEnum} from '@/shared/api';
import {ListSeparator} from '@/shared/ui/atoms';
import type {IconName} from '@/shared/ui/icons';
import {Button, TextItem} from '@/shared/ui/molecules';
import {PageTemplate, resultPage, waitingPage} from '@/shared/ui/templates';

/** An appliance around that the account doesn't have. */
export type NearDevice = {
  /**
   * Serves as the key of the row, so it must be unique among the devices.
   */
  deviceId: string;
  deviceModel: string;
  type: DeviceCategoryEnum;
  deviceTitle: string;
  deviceIcon: IconName;
  deviceName: string;
  /** Stands under the title. */
  caption: string;
};

type ConnectDeviceNearListProps = {
  isLoading: boolean;
  devices: NearDevice[];
  onRefresh: () => void;
  onDevicePress: (device: NearDevice) => void;
  /** To the list of all models. */
  onBackPress: () => void;
};

/**
 * Loading is checked before emptiness, so an empty array during a search shows the waiting page
 * and not "not found". Devices already passed in are hidden as well while `isLoading` is true.
 */
export const ConnectDeviceNearList = ({
  isLoading,
  devices,
  onRefresh,
  onDevicePress,
  onBackPress,
}: ConnectDeviceNearListProps) => {
  // Has to stay above the early returns, since React needs the same hooks to run in the same order
  // on every render.
  const {bottom} = useSafeAreaInsets();
  if (isLoading) return <Searching />;
  if (devices.length === 0) return <NobodyNear onRefresh={onRefresh} onBackPress={onBackPress} />;
  return (
    <PageTemplate backgroundVariant="additional">
      <FlatList
        data={devices}
        keyExtractor={({deviceId}) => deviceId}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.list}
        renderItem={({item}) => (
          <TextItem
            isBlock
            withChevron
            variant="bold"
            startIcon={{name: item.deviceIcon}}
            title={item.deviceTitle}
            subCaption={item.caption}
            onPress={() => onDevicePress(item)}
          />
        )}
      />
      <Button size="large" color="secondary" mx={12} mt={12} mb={12 + bottom} onPress={onBackPress}>
        {TO_ALL}
      </Button>
    </PageTemplate>
  );
};

/**
 * Must stay above `NobodyNear`, which reads it as soon as the module loads. The component above
 * reads it later, when it renders.
 */
const TO_ALL = 'К списку всех устройств';

const Searching = waitingPage({title: 'Ищем устройства...', subtitle: 'Устройства должны быть включены'});

/**
 * The keys of `buttons` are the names of the handler props, and the values are the captions:
 * 'Повторить' calls `onRefresh`.
 */
const NobodyNear = resultPage({
  iconName: 'IconInformationAttentionTriangleRound',
  title: 'Устройства не найдены',
  subtitle: 'Проверьте соединение Bluetooth и повторите попытку',
  buttons: {onRefresh: 'Повторить', onBackPress: TO_ALL},
});

const Gap = () => <ListSeparator mt="8px" />;

const styles = StyleSheet.create({list: {padding: 12}});
