import {bytesToBase64} from '../base64';
import {FieldNumberArray, flag, u8} from './field';
import {type Packet, packet, type ValueScheme} from './packet';

const PACKET_START = 0x55;
const PACKET_END = 0xaa;

/** A request that waits for its package id, and the reading of its reply. */
export type CommandPacket<Reply> = {
  /** Base64. Throws for values that the command cannot carry. */
  createPackage(packageId: number): string;
  responseScheme: ValueScheme<Reply>;
};

export const createCommand =
  <Request, Reply>(
    commandId: number,
    request: Packet<Request>,
    requestSize: number,
    responseScheme: ValueScheme<Reply>,
  ) =>
  (values: Parameters<typeof request.write>[0] = {}): CommandPacket<Reply> => ({
    createPackage: packageId =>
      bytesToBase64([PACKET_START, packageId, commandId, ...request.write(values, requestSize), PACKET_END]),
    responseScheme,
  });

/** What every reply begins with: the first three bytes of its request. */
export const header = {startByte: u8, packageId: u8, commandId: u8};

export const CommonResponse = packet({...header, success: flag, endByte: u8});

/** Eight bytes that a phone gives an appliance when they are paired, and shows it at each connection. */
export type PairToken = number[];

export const PAIR_TOKEN_SIZE = 8;

export const AuthCommand = createCommand(
  0xff,
  packet({pairToken: FieldNumberArray(PAIR_TOKEN_SIZE)}),
  PAIR_TOKEN_SIZE,
  CommonResponse,
);
