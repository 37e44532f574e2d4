import type {Appliance, Notify} from './appliance';

const SPEAKS_EVERY_MS = 200;

/** Characteristics go by their short ids. */
export type Say = (characteristic: number, ...bytes: number[]) => void;

type Gatt = {
  address: string;
  model: string;
  service: number;
  characteristics: number[];
  /** What it tells by itself, over and over, while a phone listens. */
  speak(say: Say): void;
  /** A phone has begun to listen. */
  heard?(characteristic: number, say: Say): void;
  read?(characteristic: number): Buffer;
  told?(characteristic: number, bytes: Buffer, say: Say): void;
};

/** An appliance with a service of its own kind in place of framed commands. */
export const createGattAppliance = ({service, characteristics, speak, heard, read, told, ...gatt}: Gatt) => {
  let tell: Notify | undefined;
  let speaking: NodeJS.Timeout | undefined;
  const say: Say = (characteristic, ...bytes) => tell?.(toUuid(characteristic), Buffer.from(bytes));
  const appliance: Appliance = {
    address: gatt.address,
    name: gatt.model,
    isInReach: true,
    services: {[toUuid(service)]: characteristics.map(toUuid)},
    listened: (characteristic, notify) => {
      tell = notify;
      speaking ??= setInterval(speak, SPEAKS_EVERY_MS, say);
      heard?.(toShort(characteristic), say);
    },
    disconnected: () => {
      tell = undefined;
      clearInterval(speaking);
      speaking = undefined;
    },
    read: characteristic => read?.(toShort(characteristic)) ?? Buffer.alloc(0),
    write: (characteristic, bytes) => told?.(toShort(characteristic), bytes, say),
  };
  return appliance;
};

export const u16 = (value: number) => [value & 0xff, (value >> 8) & 0xff];
export const u32 = (value: number) => [...u16(value), ...u16(value >>> 16)];

function toUuid(short: number) {
  return `0000${short.toString(16).padStart(4, '0')}-0000-1000-8000-00805f9b34fb`;
}

function toShort(uuid: string) {
  return Number.parseInt(uuid.slice(4, 8), 16);
}
