/*
 * Gives the user credentials for a Tuya account, registering one at once or after a code confirms
 * an e-mail address.
 */
import {randomInt, randomUUID} from 'node:crypto';
import {type Operations, Refusal} from './operation';

export const tuya: Operations = {
  'GET /v1/tuya/credentials': ({world, user}) => {
    // Without an account both fields are undefined and vanish from the JSON.
    const {email, password} = world.tuya.accountOf(user) ?? {};
    return {email, password};
  },

  'POST /v1/tuya/registration': ({world, user}) => {
    const {email: login, password} = world.tuya.accountOf(user) ?? world.tuya.register(user);
    return {login, password};
  },

  'POST /v1/tuya/verify-email': ({world, body}) => {
    if (!body.email) throw new Refusal(400, 'ValidationError');
    const attemptToken = randomUUID();
    // The upper bound is exclusive, so codes run from 1000 to 9999.
    const code = {attemptToken, email: body.email, otp: String(randomInt(1000, 10_000)), attemptsLeft: 3};
    world.cloud.emailCodes.push(code);
    return {attemptToken};
  },

  'POST /v1/tuya/verify-email/confirm': ({world, user, body}) => {
    const code = world.cloud.emailCodes.find(({attemptToken}) => attemptToken === body.attemptToken);
    // An unknown token and a used-up one get the same refusal. After three mismatches even the
    // right code fails.
    if (!code?.attemptsLeft) throw new Refusal(422, 'InvalidAttemptToken');
    if (code.otp !== body.otp) {
      code.attemptsLeft -= 1;
      throw new Refusal(422, 'OtpMismatchError');
    }
    // Makes the code serve once.
    code.attemptsLeft = 0;
    return {password: world.tuya.register(user, code.email).password};
  },
};
