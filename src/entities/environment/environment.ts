import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {cloudAddress, hasAddress} from '@/shared/config';
import {blank, oneOf, orElse, record} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

export const environments = ['dev', 'test', 'stage', 'prod'] as const;

export type Environment = (typeof environments)[number];

// An earlier build may have chosen one that this build has no address of.
const shape = record({environment: orElse(oneOf(environments.filter(hasAddress)), 'prod')});

export const updateEnvironment = createEvent<Environment>();

/** Which deployment of the cloud the app talks to. Signing out keeps the choice. */
export const $environmentStore = createAppStore(blank(shape), {
  persist: 'environment',
  shape,
  shared: true,
}).on(updateEnvironment, (_, environment) => ({environment}));

export const useEnvironment = () => {
  const {environment} = useUnit($environmentStore);
  return {environment, apiUrl: cloudAddress(environment)};
};
