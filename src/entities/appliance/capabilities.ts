import {useDevicesFunctions} from '@/entities/catalogue';
import type {FunctionEnum} from '@/shared/api';

/** Which of a family's abilities a model has: a flag for each, named after the table's. */
export const useCapabilities = <Flag extends string>(table: Record<Flag, FunctionEnum>, model: string) => {
  const {functions} = useDevicesFunctions({hardwareDeviceName: model});
  return Object.fromEntries(
    Object.entries<FunctionEnum>(table).map(([flag, name]) => [flag, functions?.includes(name) ?? false]),
  ) as Record<Flag, boolean>;
};
