/*
 * Runs `acceptInvitation` against a fake cloud that answers reads of the device list and tries to
 * accept separately. The cases turn on what is known after a try without an answer: a later
 * refusal can then still yield a device, if exactly one new shared one is listed. The store of
 * accepted invitations lives across calls, so the order of tries within a test matters.
 */
import {fakeCloud} from '@/shared/api/fake-cloud';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {acceptInvitation} from './accept-invitation';

const deviceOf = (id: string, isOwner: boolean) => ({
  id,
  name: '',
  modelType: 'JP605V',
  categoryType: 'KETTLE' as const,
  isOwner,
});

const [own, older, shared] = [deviceOf('own', true), deviceOf('older', false), deviceOf('shared', false)];
/**
 * These two share an id and differ only in ownership: the owned one is no candidate, the shared
 * one makes the choice ambiguous.
 */
const [alsoOwn, alsoShared] = [deviceOf('more', true), deviceOf('more', false)];

/** Lists two devices until the first try, and these from then on. Answers each try as it is told to. */
const cloudWith = (devices: object[], answers: (number | 'none')[]) => {
  let listed = [own, older] as object[];
  return fakeCloud(({request}) => {
    if (request.startsWith('GET')) return {data: {devices: listed}};
    // The list changes even when the try gets no answer or a refusal, as the cloud may have acted
    // without the phone hearing of it.
    listed = devices;
    const answer = answers.shift();
    return typeof answer === 'number' ? {status: answer, data: shared} : 'none';
  });
};

// All tests use the token 'T', so an acceptance remembered from one would change the next.
beforeEach(() => resetSessionDomainStores());

test('a device whose acceptance was answered to nobody is found in the list when the link has served', async () => {
  cloudWith([own, older, alsoOwn, shared], ['none', 404]);
  await expect(acceptInvitation('T')).rejects.toThrow('No answer');
  expect(await acceptInvitation('T')).toMatchObject({id: 'shared'});
});

test('whoever could not look at the list yet is told so, and finds the device with the next try', async () => {
  const listed = {data: {devices: [own]}};
  const looks = [{status: 503}, listed, {status: 503}, {data: {devices: [own, shared]}}];
  const answers = ['none', {status: 404}, {status: 404}] as const;
  let tries = 0;
  fakeCloud(({request}) => (request.startsWith('GET') ? looks.shift() : answers[tries++]) ?? 'none');
  await expect(acceptInvitation('T')).rejects.toMatchObject({response: {status: 503}});
  // The look before sending failed, so the link was not used up.
  expect(tries).toBe(0);
  await expect(acceptInvitation('T')).rejects.toThrow('No answer');
  await expect(acceptInvitation('T')).rejects.toMatchObject({response: {status: 503}});
  expect(await acceptInvitation('T')).toMatchObject({id: 'shared'});
});

test('whoever presses a link again that has served has its device, as long as nobody has taken it back', async () => {
  const devices = [own, older, shared];
  cloudWith(devices, [200, 404]);
  for (const _press of [1, 2]) expect(await acceptInvitation('T')).toMatchObject({id: 'shared'});
  // The fake cloud lists this very array, so the device vanishes there too; the remembered id
  // finds nothing, and the link is sent again and meets the 404.
  devices.pop();
  await expect(acceptInvitation('T')).rejects.toMatchObject({response: {status: 404}});
});

test.each<[string, object[], (number | 'none')[]]>([
  ['was never sent before', [own, older, shared], [404]],
  ['was answered before', [own, older, shared], [404, 404]],
  ['has brought no device', [own, older], ['none', 404]],
  ['may have brought either of two devices', [own, older, shared, alsoShared], ['none', 404]],
])('a link that %s stays refused', async (_what, devices, answers) => {
  // `cloudWith` shifts answers off its array, while the loop below still needs them all.
  cloudWith(devices, [...answers]);
  for (const answer of answers) {
    const failure = answer === 'none' ? {message: 'No answer'} : {response: {status: answer}};
    await expect(acceptInvitation('T')).rejects.toMatchObject(failure);
  }
});
