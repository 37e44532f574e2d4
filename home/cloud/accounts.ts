/*
 * Answers requests about signing in and about the account, with users and sessions kept in
 * `world`. Registration and recovery take the same three steps: `sendCode` sends a code, the
 * confirmation trades it for a proof token, and the completion spends that token to learn the
 * phone number. Refusals are thrown, so what stands before them in a handler has already taken
 * effect.
 */
import {randomInt, randomUUID} from 'node:crypto';
import type {User} from '../user';
import type {World} from '../world';
import {type Call, type Operations, Refusal} from './operation';

/** What a phone may ask before anybody has signed in. */
export const accounts: Operations = {
  'POST /v1/login': call => {
    // This comes before the password is looked at, so a captcha token is used up even by a failed
    // sign-in.
    checkPerson(call);
    const {world, body} = call;
    const user = userOf(world, body.phoneNumber);
    if (user?.password !== body.password) throw new Refusal(422, 'LoginOrPasswordIncorrect');
    return openSession(world, user as User);
  },

  'POST /v1/refresh': ({world, body}) => {
    const session = world.cloud.sessions.find(({refresh}) => refresh === body.refreshToken);
    // When an owner of unknown tokens is set, a token without a session is taken as that user's;
    // the filter below then removes nothing.
    const user = session?.user ?? world.cloud.ownerOfUnknownTokens;
    if (!user) throw new Refusal(422, 'RefreshTokenInvalid');
    // The old session goes with all three of its tokens, so a refresh token that had a session
    // finds it only once.
    world.cloud.sessions = world.cloud.sessions.filter(other => other !== session);
    return openSession(world, user);
  },

  'POST /v1/registration': sendCode,
  'POST /v1/access-recovery': sendCode,

  'POST /v1/registration/confirmation': ({world, body}) => {
    const phoneNumber = checkCode(world, body);
    // `sendCode` does not look for the user, so a known number is refused only here, after its
    // code was right.
    if (userOf(world, phoneNumber)) throw new Refusal(422, 'UserAlreadyRegistered');
    return {registrationToken: prove(world, phoneNumber)};
  },

  'POST /v1/access-recovery/confirmation': ({world, body}) => {
    const phoneNumber = checkCode(world, body);
    if (!userOf(world, phoneNumber)) throw new Refusal(404, 'UserNotFound');
    return {recoveryToken: prove(world, phoneNumber)};
  },

  'POST /v1/registration/completion': ({world, body}) => {
    const {registrationToken, password, profile, isMarketingConsentPermitted} = body;
    // Checked before the proof is taken, so a form with gaps does not cost the caller the token.
    if (!password || !profile?.firstName || !profile.lastName) throw new Refusal(400, 'ValidationError');
    const phoneNumber = takeProof(world, registrationToken, 'RegistrationTokenNotFound');
    const user: User = {
      phoneNumber,
      password,
      profile: {...profile, isMarketingConsentPermitted},
      inbox: [],
      rooms: [],
      devices: [],
      biometrics: {},
      weighings: [],
      products: [],
    };
    world.users.push(user);
    return openSession(world, user);
  },

  'POST /v1/access-recovery/completion': ({world, body}) => {
    if (!body.password) throw new Refusal(400, 'ValidationError');
    const user = userOf(world, takeProof(world, body.recoveryToken, 'RecoveryTokenNotFound'));
    if (user) user.password = body.password;
  },
};

/** What a signed-in user may ask about the account. */
export const ownAccount: Operations = {
  'GET /v1/profile': ({user}) => {
    const {firstName, lastName, ...others} = user.profile;
    return {
      id: user.phoneNumber,
      phoneNumber: user.phoneNumber,
      name: firstName,
      surname: lastName,
      ...others,
    };
  },

  'PUT /v1/profile': ({user, body}) => {
    // Replaces the whole profile: what the body leaves out is dropped, not kept from before.
    const {name, surname, email = '', ...others} = body;
    if (!name || !surname) throw new Refusal(400, 'ValidationError');
    user.profile = {...others, firstName: name, lastName: surname, email};
  },

  // The account itself goes when nobody has used it for half a year.
  'DELETE /v1/profile': ({user}) => {
    user.isLeaving = true;
  },

  'POST /v1/logout': ({world, user, body}) => {
    // Both must match: one user's token does not end another's session, and the user's other
    // sessions stay.
    const isEnded = (session: {logout: string; user: User}) =>
      session.user === user && session.logout === body.logoutToken;
    world.cloud.sessions = world.cloud.sessions.filter(session => !isEnded(session));
  },
};

function userOf(world: World, wanted: string) {
  return world.users.find(({phoneNumber}) => phoneNumber === wanted);
}

function openSession(world: World, user: User) {
  const session = {user, access: randomUUID(), refresh: randomUUID(), logout: randomUUID(), isExpired: false};
  world.cloud.sessions.push(session);
  return {accessToken: session.access, refreshToken: session.refresh, logoutToken: session.logout};
}

function checkPerson({world: {cloud}, headers, body}: Call) {
  const token = headers['x-captcha-token'];
  // `delete` says whether the token was there, so this checks it and uses it up in one step.
  if (token && !cloud.captchaTokens.delete(String(token))) throw new Refusal(400, 'CaptchaTokenInvalid');
  if (!token && cloud.isCaptchaAsked) throw new Refusal(409, 'CaptchaChallengeRequired');
  if (!/^\d{8,15}$/.test(body.phoneNumber)) throw new Refusal(400, 'ValidationError');
  if (!body.isPersonalDataConsentPermitted) throw new Refusal(422, 'PersonalDataConsentError');
}

function sendCode(call: Call) {
  checkPerson(call);
  const {cloud} = call.world;
  const {phoneNumber} = call.body;
  const {attempts, resendTimeout, duration} = cloud.otp;
  const last = cloud.codes.findLast(code => code.phoneNumber === phoneNumber);
  // The timeout is in seconds: with 60, a code sent at 0 ms blocks the next until 60,000 ms, for
  // registration and recovery alike.
  if (last && Date.now() < last.sentAt + resendTimeout * 1000)
    throw new Refusal(422, 'ResendOtpTimeoutError');

  // A string keeps leading zeros: 7 becomes '0007', and `checkCode` compares it as text.
  const otp = String(randomInt(10_000)).padStart(4, '0');
  const attemptToken = randomUUID();
  cloud.codes.push({attemptToken, phoneNumber, otp, attemptsLeft: attempts, sentAt: Date.now()});
  cloud.sendText(`Ваш код: ${otp}`);
  return {attemptToken, otpAttemptsRemain: attempts, resendOtpTimeout: resendTimeout, durationOtp: duration};
}

/** The phone whose code this is. */
function checkCode({cloud}: World, {attemptToken, otp}: {attemptToken: string; otp: string}) {
  const code = cloud.codes.find(sent => sent.attemptToken === attemptToken);
  const isOver = !code || Date.now() > code.sentAt + cloud.otp.duration * 1000;
  if (isOver) throw new Refusal(404, 'AttemptTokenNotFound');
  // Comes before the comparison, so once the attempts are spent even the right code is refused.
  // With 3 attempts, wrong codes leave 2, 1 and 0, and the fourth try ends here.
  if (code.attemptsLeft === 0) throw new Refusal(422, 'OtpAttemptsLimitError');
  if (code.otp === otp) return code.phoneNumber;
  code.attemptsLeft -= 1;
  throw new Refusal(422, 'OtpMismatchError', {otpAttemptsRemain: code.attemptsLeft});
}

function prove({cloud}: World, phoneNumber: string) {
  const token = randomUUID();
  cloud.provenPhones.set(token, phoneNumber);
  return token;
}

function takeProof({cloud}: World, token: string, missing: string) {
  const phoneNumber = cloud.provenPhones.get(token);
  if (!phoneNumber) throw new Refusal(404, missing);
  // Spent on first use; a second try with the same token gets the 404 above.
  cloud.provenPhones.delete(token);
  return phoneNumber;
}
