import type {DeviceRegistrationParams} from './routes';

type Known = Omit<DeviceRegistrationParams, 'isOwner' | 'isManagedByGateway'>;

/** Whoever sets an appliance up owns it. What only some kinds have is left out. */
export const newDevice = (
  device: Omit<Known, 'deviceMacAddress' | 'pairToken'> & Partial<Known>,
): DeviceRegistrationParams => ({
  deviceMacAddress: '',
  pairToken: [],
  isOwner: true,
  isManagedByGateway: false,
  ...device,
});
