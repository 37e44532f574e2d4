/*
 * Shows the catalogue of models and starts the setup of the one picked. The query's data becomes
 * sections, filtered by remote toggles and the app version, while its state drives the loading,
 * error and refresh props. A press looks the model up by its hardware name and navigates where
 * chooseSetupRoute says.
 */
import {useMemo} from 'react';
import {useDeviceInfoMapper, useGetDevicesCategories} from '@/entities/catalogue';
import {searchModel} from '@/entities/device-search';
import {useFeatureToggle} from '@/entities/remote-config';
import {type CatalogueItem, ConnectDeviceList} from '@/pages/connect-device-list';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {openInAppBrowser} from '@/shared/lib/links';
import {say} from '@/shared/lib/snack';
import {deviceInfo} from '@/shared/platform/device';
import {useAddingMove} from '../use-adding-move';
import {mapCategories, sortConfigList} from './catalogue-sections';
import {chooseSetupRoute, type SetupRoute} from './choose-setup-route';
import {STORE_URL} from './shop';

export const ConnectDeviceListScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'addDevice'});
  const {to} = useAddingMove();
  const infoByModel = useDeviceInfoMapper();
  const {searchtext} = searchModel.useSearchDevice();
  const listed = useGetDevicesCategories({onError: apiErrorGuard()});
  // A defined onRetry is what the page takes for the error state; without one, its retry button
  // falls back to a refresh.
  const {isLoading, onRetry} = useWait(listed);
  const {isRefreshing, onRefresh} = useRefreshing(listed.refetch);

  // Narrows `to` to the union of setup routes, so that a tuple chosen at run time can be spread
  // into the call.
  const open: (...route: SetupRoute) => void = to;
  // The first hardware name stands for the whole entry. When the lookup finds nothing,
  // chooseSetupRoute gets undefined and begins with the Bluetooth instructions.
  const begin = ({deviceModels, deviceType, deviceName}: CatalogueItem) =>
    open(...chooseSetupRoute({deviceModels, deviceType, deviceName}, infoByModel?.[deviceModels[0] ?? '']));

  return (
    <ConnectDeviceList
      devices={useSections(listed.data?.data)}
      isLoading={isLoading}
      isError={onRetry !== undefined}
      isRefreshing={isRefreshing}
      searchText={searchtext}
      onChangeText={searchModel.setSearchText}
      onRetry={onRetry ?? onRefresh}
      onPress={begin}
      onNearSearchPress={() => to('scanDevice', {screen: 'connectDeviceNearList'})}
      onNoDevicePress={() => to('connectDeviceNotListed')}
      onStorePress={openStore}
    />
  );
};

const useSections = (catalogue: Parameters<typeof mapCategories>[0]) => {
  const [hasMulticooker, hasKettle] = useFeatureToggle([
    'is_wifi_multicooker_available',
    'is_wifi_kettle_available',
  ]);
  // The memo depends on the two flags and not on the availability object, which is new at each run
  // and would defeat it.
  return useMemo(() => {
    // Models not named here count as available, so only those behind a toggle need a key, spelled
    // as in the catalogue's hardware names.
    const availability = {'HVN-P590V': hasMulticooker, JP605V: hasKettle};
    return sortConfigList(mapCategories(catalogue, availability, deviceInfo.appVersion));
  }, [catalogue, hasMulticooker, hasKettle]);
};

const openStore = () => openInAppBrowser({url: STORE_URL, onError: say('Ошибка открытия магазина')});
