/*
 * Follows a window robot through its report frames and sends it programs. Each frame is folded
 * into the last report of status and program, while each command goes to a queue as one task of
 * two writes, a pause and then the program. The report changes only by what the robot tells, never
 * by a command sent.
 */
import {useMemo} from 'react';
import {wiperProgramCodes, wiperStatusCodes} from '@/shared/config/appliances';
import {createQueue} from '@/shared/lib/queue';
import type {Peripheral} from '@/shared/platform/bluetooth';
import {at, packet, u8} from '../packets';
import type {GattLayout, GattSession} from './session';
import {useGattReports, useGattSession} from './use-gatt-session';

/** The window robot tells by itself what it does; a command that it can't be told is dropped. */
export const useGattWiper = (peripheral: Peripheral | null) => {
  const session = useGattSession(peripheral, layout);
  const report = useGattReports(session, 'reports', noReport, afterWiperFrame);
  // The queue lives inside the sender, so the sender must outlast a render for later commands to
  // line up behind earlier ones; a new session gets a new queue.
  const sendCommand = useMemo(() => createSendCommand(session), [session]);
  return {...report, sendCommand};
};

type Commands = Pick<GattSession<'commands'>, 'write'>;

export const createSendCommand = (session: Commands | null) => {
  const inTurn = createQueue();
  // Without a session nothing is written and the result is undefined. A failed write is swallowed
  // here, so the program is still tried when the pause before it failed.
  const write = (program: WiperProgram) =>
    session?.write('commands', createWiperCommand(program)).catch(() => undefined);
  return (program: WiperProgram) =>
    inTurn(async () => {
      await write('PAUSE'); // it takes a new program only after a pause
      await write(program);
    });
};

const layout = {
  service: [0xfff0, 'robot service'],
  characteristics: {
    reports: [0xfff1, 'reports characteristic'],
    commands: [0xfff2, 'commands characteristic'],
  },
} as const satisfies GattLayout<string>;

export type WiperStatus = keyof typeof wiperStatusCodes;
export type WiperProgram = keyof typeof wiperProgramCodes;
type WiperReport = {deviceStatus: WiperStatus; currentProgram: WiperProgram};

export const noReport: WiperReport = {deviceStatus: 'ON', currentProgram: 'WAITING'};

const frame = packet({status: at(4, u8), program: at(6, u8)});

/** A code that nobody knows leaves its value as it was; a frame that changes nothing gives the same report. */
export const afterWiperFrame = (report: WiperReport, bytes: Uint8Array): WiperReport => {
  // An unreadable frame leaves both codes undefined, which match no name, so the old report is
  // returned.
  const codes = frame.read(bytes);
  const deviceStatus = nameOf(wiperStatusCodes, codes?.status) ?? report.deviceStatus;
  const currentProgram = nameOf(wiperProgramCodes, codes?.program) ?? report.currentProgram;
  const isSame = deviceStatus === report.deviceStatus && currentProgram === report.currentProgram;
  return isSame ? report : {deviceStatus, currentProgram};
};

/**
 * The start mark is byte 0, the program code byte 2 and the end mark byte 12, which makes 13 bytes
 * in all.
 */
const command = packet({start: u8, program: at(2, u8), end: at(12, u8)});
const COMMAND_SIZE = 13;

export const createWiperCommand = (program: WiperProgram) =>
  command.write({start: 0xf5, program: wiperProgramCodes[program], end: 0x5f}, COMMAND_SIZE);

/**
 * Looks a code up backwards, from number to name; if two names share a code, the first key wins.
 */
function nameOf<Name extends string>(codes: Record<Name, number>, code?: number) {
  return (Object.keys(codes) as Name[]).find(name => codes[name] === code);
}
