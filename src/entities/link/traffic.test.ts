/*
 * Checks how `createTraffic` queues commands: by purpose, appliance and session, with repeated
 * questions merged. `setUp` gives each test a queue of its own and records what left and what was
 * refused; requests hang until `answer` ends the oldest ones.
 */
import {$sessionNumber, resetSessionDomainStores} from '@/shared/lib/store';
import {createTraffic} from './traffic';

/** Commands whose answers come when the test says so. */
const setUp = () => {
  const sent: string[] = [];
  const refused: string[] = [];
  const answers: (() => void)[] = [];
  const throughCloud = createTraffic();
  const send = async (name: string, deviceId = 'kettle') => {
    const session = $sessionNumber.getState();
    const answer = throughCloud({session, deviceId, name}, () => {
      sent.push(name);
      return new Promise<void>(resolve => void answers.push(resolve));
    });
    answer.catch(() => refused.push(name));
    // Lets a command with room leave before the next is asked; otherwise equal questions would be
    // merged into the one that has not left.
    await Promise.resolve();
  };
  const answer = async (count: number) => {
    for (const end of answers.splice(0, count)) end();
    await new Promise(setImmediate);
  };
  return {sent, refused, send, answer};
};

test('whatever hangs, a stop leaves at once; what waits for room leaves when an answer comes', async () => {
  const {sent, send, answer} = setUp();
  // Separate appliances, so that the limit of 3 readings is met and not that of 2 questions to one
  // appliance.
  for (let reading = 0; reading < 9; reading += 1) await send('GetFullProgram', `appliance ${reading}`);
  for (let flip = 0; flip < 4; flip += 1) await send('SetisSound');
  expect(sent).toEqual(['GetFullProgram', 'GetFullProgram', 'GetFullProgram', 'SetisSound']);
  await send('Stop');
  expect(sent.at(-1)).toBe('Stop');

  await answer(2);
  expect(sent.slice(5)).toEqual(['SetisSound']);
});

test('an appliance that answers nobody, and is asked again and again, keeps no other from being asked', async () => {
  const {sent, send, answer} = setUp();
  for (let reading = 0; reading < 99; reading += 1) await send('GetFullProgram');
  await send('GetisSound', 'cooker');
  // Two questions to the kettle leave, the third waits and the other 96 share its promise, so one
  // of the 3 places for readings is left for the cooker.
  expect(sent).toEqual(['GetFullProgram', 'GetFullProgram', 'GetisSound']);
  await answer(3);
  expect(sent.slice(3)).toEqual(['GetFullProgram']);
});

test('what waits when somebody signs out never leaves, and the next person gets an answer of their own', async () => {
  const {sent, refused, send, answer} = setUp();
  for (let reading = 0; reading < 3; reading += 1) await send('GetFullProgram');
  for (let flip = 0; flip < 3; flip += 1) await send('SetisSound');
  resetSessionDomainStores();
  await send('GetFullProgram');
  // Four requests of the old session still hold their connections, so the new question waits,
  // though its own session has nothing under way.
  expect(sent).toEqual(['GetFullProgram', 'GetFullProgram', 'SetisSound', 'SetisSound']);

  await answer(4);
  expect(sent.slice(4)).toEqual(['GetFullProgram']);
  expect(refused).toEqual(['SetisSound', 'GetFullProgram']);
});

test('what somebody who has signed out still waits for leaves room for the next person, and for a stop', async () => {
  const {sent, send, answer} = setUp();
  for (const appliance of ['kettle', 'kettle', 'cooker']) await send('GetFullProgram', appliance);
  resetSessionDomainStores();
  await send('GetFullProgram');
  await send('GetisSound');
  // The new session's first question is the fourth request under way; `GetisSound` waits because
  // that total is full, not because of its session's own limit.
  expect(sent).toEqual(Array(4).fill('GetFullProgram'));
  await send('Stop');
  expect(sent.at(-1)).toBe('Stop');
  await answer(2);
  expect(sent.at(-1)).toBe('GetisSound');
});
