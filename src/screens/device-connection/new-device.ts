import type {PairToken} from '@/shared/ble';
import type {DeviceRegistrationParams} from './routes';

const pairToken: PairToken = [];

/** What only some ways of setting an appliance up find out. Whoever sets it up owns it. */
const usual = {deviceMacAddress: '', pairToken, isOwner: true, isManagedByGateway: false};

type Found = Omit<DeviceRegistrationParams, keyof typeof usual> & Partial<DeviceRegistrationParams>;

export const newDevice = (device: Found): DeviceRegistrationParams => ({...usual, ...device});
