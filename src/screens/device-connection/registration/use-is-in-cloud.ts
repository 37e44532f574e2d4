import {useState} from 'react';
import {useDevices, useGetDevices} from '@/entities/device';
import {type Family, signOfLifeMap} from '@/entities/device-family';
import {readKettleState, readState} from '@/entities/wifi-commands';
import {useFocusPoll} from '@/shared/lib/poll';
import type {NamedDevice} from '../routes';

const LOOK_EVERY_MS = 6000;

/** Ready, or heating. */
const LIVING_STATES = [0, 1, 2];

type Sign = NonNullable<Family['signOfLife']>;

/** Whether the cloud hears from an appliance; undefined: the answer says nothing of it. */
const signs: Record<Sign, (id: string) => Promise<boolean | undefined>> = {
  kettleState: async id => LIVING_STATES.includes((await readKettleState(id)).state) || undefined,
  state: async id => Boolean(await readState(id)),
};

/** Follows an appliance that has just been set up until the cloud can reach it. One that can't be asked is believed. */
export const useIsInCloud = ({wiFiDeviceId, deviceType}: NamedDevice, isOn: boolean) => {
  const [isInCloud, setIsInCloud] = useState(false);
  const {refetch} = useGetDevices();
  const id = useDevices().find(({hardwareId}) => hardwareId === wiFiDeviceId)?.id;
  const signOfLife = signOfLifeMap[deviceType];
  const check = signOfLife && signs[signOfLife];

  useFocusPoll({every: LOOK_EVERY_MS, isOn, read: () => refetch(), onReading: () => undefined});
  useFocusPoll({
    every: LOOK_EVERY_MS,
    isOn: isOn && id !== undefined,
    startsAtOnce: true,
    read: async () => ({isThere: id && check ? await check(id) : true}),
    onReading: reading => {
      if (!isOn) return; // too late: what came of the wait has been told
      if (!reading) setIsInCloud(false);
      else if (reading.isThere !== undefined) setIsInCloud(reading.isThere);
    },
  });
  return isInCloud;
};
