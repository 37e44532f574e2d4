import {replaceEqualDeep} from '@tanstack/react-query';
import {createEvent} from 'effector';
import {useStoreMap} from 'effector-react';
import {DeviceModel} from '@/entities/device';
import {followIds} from '@/shared/lib/appliance-ids';
import {number, record, recordOf, type Shape} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

type States<Program> = Partial<Record<string, {program: Program}>>;

/** Hours and minutes of a kept program. */
export const cookTime = record({hours: number, minutes: number});

/** What is known of the programs of a family's appliances. It belongs to the phone: signing out keeps it. */
export const createProgramStore = <Program extends {programId?: number}>(
  key: string,
  program: Shape<Program>,
) => {
  const updateDeviceProgram = createEvent<{deviceId: string} & Program>();
  const setNewProgram = createEvent<{deviceId: string; programId?: number}>();
  const resetDeviceProgram = createEvent<{deviceId: string}>();

  // Readings come every second. What tells nothing new is not written again.
  const put = (states: States<Program>, deviceId: string, program: Program) =>
    replaceEqualDeep(states, {...states, [deviceId]: {program}});

  const $deviceState = createAppStore<States<Program>>({}, {persist: key, shape: recordOf(record({program}))})
    .on(updateDeviceProgram, (states, {deviceId, ...fields}) =>
      put(states, deviceId, {...states[deviceId]?.program, ...fields} as unknown as Program),
    )
    .on(setNewProgram, (states, {deviceId, programId}) => put(states, deviceId, {programId} as Program))
    .on(resetDeviceProgram, (states, {deviceId}) => put(states, deviceId, nothing as Program))
    .on(DeviceModel.devicesGone, (states, ids) =>
      Object.fromEntries(Object.entries(states).filter(([id]) => !ids.includes(id))),
    );
  followIds($deviceState);

  return {$deviceState, updateDeviceProgram, setNewProgram, resetDeviceProgram};
};

export type ProgramStore<Program extends {programId?: number}> = ReturnType<
  typeof createProgramStore<Program>
>;

export const useProgram = <Program extends {programId?: number}>(
  {$deviceState, updateDeviceProgram, setNewProgram, resetDeviceProgram}: ProgramStore<Program>,
  deviceId: string,
) => {
  const program = useStoreMap({
    store: $deviceState,
    keys: [deviceId],
    fn: (states, [id]) => states[id]?.program ?? (nothing as Program),
  });
  return {
    program,
    /** Another program, with nothing set yet. */
    setProgram: (programId?: number) => setNewProgram({deviceId, programId}),
    /** The fields that are given; one given as undefined is cleared. Null clears them all. */
    updateProgram: (fields: Program | null) => {
      if (fields) updateDeviceProgram({deviceId, ...fields});
      else resetDeviceProgram({deviceId});
    },
  };
};

const nothing = {};
