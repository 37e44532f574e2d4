import {useState} from 'react';
import {createPresses} from '@/entities/appliance';
import type {WiperProgram} from '@/shared/ble/gatt';
import {delay} from '@/shared/lib/delay';
import {useHandler} from '@/shared/lib/handlers';

/** So long the robot may take to say what it does now. */
const REPORT_MS = 500;

/** A second tap on a program sends nothing: the robot would pause, and begin it anew. */
export const useSteering = (sendCommand: (program: WiperProgram) => Promise<void>) => {
  const [press] = useState(createPresses);
  return useHandler((program: WiperProgram) => {
    press([{send: 'SetProgram', values: {program}}], async () => {
      await Promise.all([sendCommand(program), delay(REPORT_MS)]);
      return true;
    });
  });
};
