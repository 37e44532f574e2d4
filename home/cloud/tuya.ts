import type {Operations} from './operation';

export const tuya: Operations = {
  'GET /v1/tuya/credentials': ({world, user}) => {
    const {email, password} = world.tuya.accountOf(user) ?? {};
    return {email, password};
  },

  'POST /v1/tuya/registration': ({world, user}) => {
    const {email: login, password} = world.tuya.accountOf(user) ?? world.tuya.register(user);
    return {login, password};
  },
};
