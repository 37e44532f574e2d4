import {readUBit} from '../numbers';

/** How one value lies in a packet. Numbers are little-endian. */
export type FieldCodec<T> = {
  size: number;
  /** Without one the field follows the field before it. */
  offset?: number;
  /** Given exactly its own bytes. */
  read(bytes: Uint8Array): T;
  /** Throws for a value that the field cannot hold. */
  write(value: T): number[];
};

export const FieldNumber = (size: number): FieldCodec<number> => ({
  size,
  read: toNumber,
  write: value => toBytes(value, size),
});

/** Written as one byte, however many it has. */
export const FieldBoolean = (size: number): FieldCodec<boolean> => ({
  size,
  read: bytes => bytes.some(byte => byte !== 0),
  write: value => [value ? 1 : 0],
});

const TENTHS = 0xf000;
const MOST_IN_TENTHS = 200;

/** Tenths up to 200 behind a marker, whole numbers above. Written as two bytes, however many it has. */
export const FieldFloat = (size: number): FieldCodec<number> => ({
  size,
  read: bytes => {
    const raw = toNumber(bytes);
    return raw >= TENTHS && raw <= TENTHS + MOST_IN_TENTHS * 10 ? (raw - TENTHS) / 10 : raw;
  },
  write: value => toBytes(value > MOST_IN_TENTHS ? value : TENTHS + Math.trunc(value * 10), 2),
});

export const FieldString = (size: number): FieldCodec<string> => ({
  size,
  read: bytes => String.fromCharCode(...bytes.map(byte => byte & 0x7f)),
  write: value => Array.from(value.slice(0, size), char => char.charCodeAt(0)),
});

export const FieldNumberArray = (size: number): FieldCodec<number[]> => ({
  size,
  read: bytes => [...bytes],
  write: value => value,
});

/** A number of `bits` bits, the first of them at `offset`. Other fields may share its bytes. */
export const FieldBit = (offset: number, bits: number): FieldCodec<number> => {
  const shift = offset % 8;
  const size = Math.ceil((shift + bits) / 8);
  return {
    size,
    offset: Math.floor(offset / 8),
    read: bytes => readUBit(toNumber(bytes), shift, bits),
    write: value => toBytes(readUBit(value, 0, bits) * 2 ** shift, size),
  };
};

export const u8 = FieldNumber(1);
export const u16 = FieldNumber(2);
export const u32 = FieldNumber(4);
/** -128 to 127. */
export const i8: FieldCodec<number> = {
  size: 1,
  read: ([byte = 0]) => (byte < 128 ? byte : byte - 256),
  write: value => toBytes(value < 0 ? value + 256 : value, 1),
};
export const flag = FieldBoolean(1);

/** The field at a place of its own in the packet. */
export const at = <T>(offset: number, field: FieldCodec<T>): FieldCodec<T> => ({...field, offset});

function toNumber(bytes: Uint8Array) {
  return bytes.reduceRight((sum, byte) => sum * 256 + byte, 0);
}

function toBytes(value: number, size: number) {
  const whole = Math.trunc(value);
  if (!(whole >= 0 && whole < 256 ** size)) throw new RangeError(`${value} does not fit ${size} bytes`);
  return Array.from({length: size}, (_, i) => Math.floor(whole / 256 ** i) % 256);
}
