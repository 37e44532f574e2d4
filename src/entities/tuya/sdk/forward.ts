import {type Answer, type TuyaModules, tuyaBridge, type Values} from '@/shared/platform/tuya';

type Forwarded<M extends keyof TuyaModules, O extends keyof TuyaModules[M]> = {
  [K in O]: (...values: Values<TuyaModules[M][K]>) => Promise<Answer<TuyaModules[M][K]>>;
};

/** Operations that hand what they are given to one native module, and its answer back. */
export const forward = <M extends keyof TuyaModules, O extends keyof TuyaModules[M]>(
  module: M,
  ...operations: O[]
) =>
  Object.fromEntries<unknown>(
    operations.map(operation => [
      operation,
      (...values: Values<TuyaModules[M][O]>) => tuyaBridge.call(module, operation, ...values),
    ]),
  ) as Forwarded<M, O>;
