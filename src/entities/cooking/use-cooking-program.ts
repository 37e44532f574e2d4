import {useMemo} from 'react';
import {useDevicesPresets} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import type {CataloguePreset} from '@/shared/api';
import {type ProgramStore, useProgram} from './program-store';

type Family<Program extends {programId?: number}, Preset, Joined> = {
  store: ProgramStore<Program>;
  mapPresets: (catalogued: CataloguePreset[] | null) => Preset[];
  /** The program that the appliance has: what is not set is as its preset says. */
  joinProgram: (program: Program, presets: Preset[]) => Joined;
};

/** The programs of an appliance, the one that it has, and what changes it on the phone. */
export const useCookingProgram = <Program extends {programId?: number}, Preset, Joined>(
  {store, mapPresets, joinProgram}: Family<Program, Preset, Joined>,
  {id, model}: Pick<LocalDevice, 'id' | 'model'>,
) => {
  const {presets: catalogued} = useDevicesPresets({hardwareDeviceName: model});
  const presets = useMemo(() => mapPresets(catalogued), [mapPresets, catalogued]);
  const {program, ...changes} = useProgram(store, id);
  const joined = useMemo(() => joinProgram(program, presets), [joinProgram, program, presets]);
  return {presets, ...joined, ...changes};
};
