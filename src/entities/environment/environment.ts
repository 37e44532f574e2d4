import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {cloudAddress} from '@/shared/config';
import {createAppStore} from '@/shared/lib/store';

export const environments = ['dev', 'test', 'stage', 'prod'] as const;

export type Environment = (typeof environments)[number];

const initial: {environment: Environment} = {environment: 'prod'};

export const updateEnvironment = createEvent<Environment>();

/** Which deployment of the cloud the app talks to. Signing out keeps the choice. */
export const $environmentStore = createAppStore(initial, {persist: 'environment', read: readEnvironment}).on(
  updateEnvironment,
  (_, environment) => ({environment}),
);

export const useEnvironment = () => {
  const {environment} = useUnit($environmentStore);
  return {environment, apiUrl: cloudAddress(environment)};
};

function readEnvironment(kept: unknown) {
  const {environment} = (kept ?? {}) as {environment?: unknown};
  const known = environments.find(name => name === environment);
  return known && {environment: known};
}
