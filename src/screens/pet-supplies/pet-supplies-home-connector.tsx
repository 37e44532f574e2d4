/*
 * Picks the fountain's page or the feeder's by the category that the catalogue has for the
 * device's model.
 */
import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import type {TuyaScreenProps} from '@/widgets/device-screen';
import {PetSuppliesConnector} from './pet-supplies-connector';
import {PetWaterSuppliesConnector} from './pet-water-supplies-connector';

/** The catalogue alone tells a fountain from a feeder. */
export const PetSuppliesHomeConnector = ({tuyaDeviceId, device}: TuyaScreenProps) => {
  // A missing catalogue, model or entry ends in the general name, and so in the feeder's page.
  const {categoryName = 'Товары для животных'} = useGetDeviceInfoMapper()?.[device?.model ?? ''] ?? {};
  // If the name changes once the catalogue is there, React unmounts one page and mounts the other
  // afresh.
  const Connector = categoryName === 'Поилка для животных' ? PetWaterSuppliesConnector : PetSuppliesConnector;
  return <Connector tuyaDeviceId={tuyaDeviceId} categoryName={categoryName} />;
};
