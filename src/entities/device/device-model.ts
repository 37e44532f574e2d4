import {replaceEqualDeep} from '@tanstack/react-query';
import {createEvent} from 'effector';
import {type ChangedIds, idAfter, idsChanged} from '@/shared/lib/appliance-ids';
import {list} from '@/shared/lib/shape';
import {createAppStore, resetSessionDomainStores} from '@/shared/lib/store';
import {type DeviceWithToken, keptDevice, type LocalDevice} from './local-device';
import {changePairTokens, readPairToken} from './pair-tokens';

const listed = createEvent<DeviceWithToken[]>();
export const addDevice = createEvent<DeviceWithToken>();
export const changeName = createEvent<{id: string; name: string}>();
export const changeRoom = createEvent<{id: string; roomId: string}>();
export const changeDeviceManagement = createEvent<{id: string; isManagedByGateway: boolean}>();
export const removeDeviceById = createEvent<string>();
export const resetDevices = createEvent();

/** The ids of devices that the account has no longer: the phone forgets what it keeps of them. */
export const devicesGone = createEvent<string[]>();

/** The account's devices as the cloud last listed them, and what the user has changed since. */
export const $devicesStore = createAppStore<LocalDevice[]>([], {session: true, persist: 'devices', shape})
  .on(idsChanged, (devices, ids) =>
    devices.map(device => {
      const id = idAfter(ids, device.id);
      return id === device.id ? device : withToken({...device, id});
    }),
  )
  .on(listed, (devices, next) => next.map(device => toList(device, devices)))
  .on(addDevice, (devices, device) => [...devices, toList(device)])
  .on(changeName, (devices, {id, name}) => {
    const renamed = devices.find(device => device.id === id);
    return change(devices, device => device === renamed, {name});
  })
  .on(changeRoom, (devices, {id, roomId}) => change(devices, device => device.id === id, {roomId}))
  .on(changeDeviceManagement, (devices, {id, isManagedByGateway}) =>
    change(devices, device => device.id === id, {isManagedByGateway}),
  )
  .on(removeDeviceById, (devices, id) => devices.filter(device => device.id !== id))
  .reset(resetDevices);

/** The account's devices, as the cloud lists them now. */
export const replaceDevices = (next: DeviceWithToken[]) => {
  const ids = findChangedIds($devicesStore.getState(), next);
  if (Object.keys(ids).length > 0) idsChanged(ids);
  listed(next);
};

/** Whether the cloud lists the devices as the phone has them. */
export const isKnownSo = (next: DeviceWithToken[]) => {
  const devices = $devicesStore.getState();
  return (
    next.length === devices.length &&
    next.every((device, place) => toList(device, devices) === devices[place])
  );
};

export const $deviceIds = $devicesStore.map(devices => devices.map(({id}) => id));

let before = $deviceIds.getState();

/** The devices that the last change has taken out of the list. */
const findGone = () => {
  const now = $deviceIds.getState();
  const gone = before.filter(id => !now.includes(id));
  before = now;
  return gone;
};

const tellGone = () => {
  const gone = findGone();
  if (gone.length > 0) devicesGone(gone);
};

addDevice.watch(findGone);
idsChanged.watch(findGone);
listed.watch(tellGone);
removeDeviceById.watch(tellGone);

listed.watch(devices => changePairTokens(() => tokensOf(devices)));
addDevice.watch(device => changePairTokens(tokens => new Map([...tokens, ...tokensOf([device])])));
removeDeviceById.watch(gone =>
  changePairTokens(tokens => new Map([...tokens].filter(([id]) => id !== gone))),
);
for (const ended of [resetDevices, resetSessionDomainStores]) {
  ended.watch(() => changePairTokens(() => new Map()));
  ended.watch(findGone); // untold: whoever signs out still has them
}

// JSON has left out the way to the token.
function shape(kept: unknown) {
  return list(keptDevice)(kept)?.map(withToken);
}

/** Of the appliances that are there before and after, but under another id. */
function findChangedIds(before: LocalDevice[], next: DeviceWithToken[]): ChangedIds {
  const missingIn = (devices: {id: string}[]) => (device: {id: string}) =>
    devices.every(({id}) => id !== device.id);
  const added = next.filter(missingIn(before));
  const changes = before.filter(missingIn(next)).flatMap(device => {
    const same = added.find(other => isSameAppliance(device, other));
    return same ? [[device.id, same.id]] : [];
  });
  return Object.fromEntries(changes);
}

type Identity = Pick<LocalDevice, 'macAddress' | 'hardwareId'>;

/** One of the Tuya platform may have no address. */
const isSameAppliance = (one: Identity, other: Identity) =>
  (one.macAddress && one.macAddress === other.macAddress) ||
  (one.hardwareId && one.hardwareId === other.hardwareId);

/** A device that was listed before, and has not changed, stays the same object. */
function toList(device: DeviceWithToken, listed: LocalDevice[] = []) {
  const before = listed.find(({id}) => id === device.id);
  return before ? replaceEqualDeep(before, {...device, pairToken: before.pairToken}) : withToken(device);
}

function withToken(device: Omit<LocalDevice, 'pairToken'>): LocalDevice {
  return {...device, pairToken: () => readPairToken(device.id)};
}

function change(
  devices: LocalDevice[],
  isMeant: (device: LocalDevice) => boolean,
  fields: Partial<LocalDevice>,
) {
  return devices.some(isMeant)
    ? devices.map(device => (isMeant(device) ? {...device, ...fields} : device))
    : devices;
}

function tokensOf(devices: DeviceWithToken[]) {
  return new Map(devices.map(({id, pairToken}) => [id, pairToken]));
}
