import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import {useTrackScreenView} from '@/shared/lib/analytics';

/** Logs each view of an appliance's control page, under the family's word for it; without a word none. */
export const useTrackAppliance = (screen: string | undefined, model: string) => {
  const {shortName} = useGetDeviceInfoMapper()?.[model] ?? {};
  useTrackScreenView({screenClass: screen && 'devices', screen, params: {model: shortName, bleID: model}});
};
