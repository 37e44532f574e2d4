import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import {useTrackScreenView} from '@/shared/lib/analytics';

/** Logs each view of an appliance's home page, under the family's word for it. */
export const useTrackAppliance = (screen: string, model: string) => {
  const {shortName} = useGetDeviceInfoMapper()?.[model] ?? {};
  useTrackScreenView({screenClass: 'devices', screen, params: {model: shortName, bleID: model}});
};
