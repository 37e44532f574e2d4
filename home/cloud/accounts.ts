import {randomUUID} from 'node:crypto';
import type {User, World} from '../world';
import {type Operations, Refusal} from './operation';

/** What a phone may ask before anybody has signed in. */
export const accounts: Operations = {
  'POST /v1/login': ({world, body}) => {
    const user = world.users.find(({phoneNumber}) => phoneNumber === body.phoneNumber);
    if (user?.password !== body.password) throw new Refusal(422, 'LoginOrPasswordIncorrect');
    return openSession(world, user as User);
  },

  'POST /v1/refresh': ({world, body}) => {
    const session = world.cloud.sessions.find(({refresh}) => refresh === body.refreshToken);
    if (!session) throw new Refusal(422, 'RefreshTokenInvalid');
    world.cloud.sessions.splice(world.cloud.sessions.indexOf(session), 1);
    return openSession(world, session.user);
  },

  'POST /v1/logout': ({world, body}) => {
    world.cloud.sessions = world.cloud.sessions.filter(({logout}) => logout !== body.logoutToken);
  },
};

function openSession(world: World, user: User) {
  const session = {user, access: randomUUID(), refresh: randomUUID(), logout: randomUUID(), isExpired: false};
  world.cloud.sessions.push(session);
  return {accessToken: session.access, refreshToken: session.refresh, logoutToken: session.logout};
}
