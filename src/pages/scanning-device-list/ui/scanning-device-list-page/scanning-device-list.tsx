/*
 * Lists the appliances found by a scan under a heading, each row showing a name and a model. A
 * press hands the whole FoundDevice back, so the caller gets the pairing fields that the row
 * itself does not show.
 */
import {FlatList, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ListSeparator, Typography} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

/** An appliance that waits to be connected. */
export type FoundDevice = {
  /**
   * Serves as the list key, so it must differ between devices; names and models may repeat.
   */
  macAddress: string;
  name: string;
  /** Stands under the name. */
  model: string;
  /** What it is paired as. */
  deviceModel: string;
  /** Its id on the Tuya platform; empty for any other. */
  tuyaDualModeActivatorDeviceId: string;
};

export type ScanningDeviceListProps = {devices: FoundDevice[]; onPress: (device: FoundDevice) => void};

/**
 * The bottom inset is added to the list's own padding, so an inset of 34 gives 46 and the last row
 * can scroll clear of the system bar.
 */
export const ScanningDeviceList = ({devices, onPress}: ScanningDeviceListProps) => (
  <PageTemplate backgroundVariant="additional">
    <FlatList
      data={devices}
      keyExtractor={({macAddress}) => macAddress}
      ListHeaderComponent={ScanningDeviceListHeader}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={[styles.list, {paddingBottom: 12 + useSafeAreaInsets().bottom}]}
      renderItem={({item}) => (
        <TextItem
          isBlock
          withChevron
          title={item.name}
          subCaption={item.model}
          onPress={() => onPress(item)}
        />
      )}
    />
  </PageTemplate>
);

const ScanningDeviceListHeader = () => (
  <Typography variant="h1" role="heading" mb={16}>
    Найденные устройства
  </Typography>
);

const Gap = () => <ListSeparator mt="8px" />;

const styles = StyleSheet.create({list: {padding: 12}});
