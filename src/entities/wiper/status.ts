import type {WiperProgram, WiperStatus} from '@/shared/ble/gatt';

export type WiperPageStatus = 'NOT_AVAILABLE' | 'READY' | WiperStatus;

type Robot = {isConnected: boolean; deviceStatus: WiperStatus; currentProgram: WiperProgram};

/** What the page says of a robot; also a pause is a program that can be ended. */
export const wiperPageStatus = ({isConnected, deviceStatus, currentProgram}: Robot): WiperPageStatus => {
  if (!isConnected) return 'NOT_AVAILABLE';
  return deviceStatus === 'ON' && currentProgram === 'WAITING' ? 'READY' : deviceStatus;
};

/** What stands under the robot's name. */
export const statusHeaderMap: Record<WiperPageStatus, string> = {
  NO_SURFACE: 'Включено',
  NOT_AVAILABLE: 'Недоступно',
  ON: 'Включено',
  POWER_LOSS: 'Включено',
  READY: 'Готов к работе',
};

const manualMoves = ['UP', 'DOWN', 'LEFT', 'RIGHT'] as const;

/** Whether somebody steers the robot by hand. */
export const isManualWiperDirection = (program: WiperProgram): program is (typeof manualMoves)[number] =>
  manualMoves.some(move => move === program);
