import type {Operations} from './operation';

export const tuya: Operations = {
  'GET /v1/tuya/credentials': ({world}) => world.tuya.account,
};
