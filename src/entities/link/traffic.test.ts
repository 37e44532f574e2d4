import {createTraffic} from './traffic';

/** Commands whose answers come when the test says so. */
const setUp = () => {
  const sent: string[] = [];
  const answers: (() => void)[] = [];
  const throughCloud = createTraffic();
  const send = async (name: string, deviceId = 'kettle') => {
    throughCloud({deviceId, name}, () => {
      sent.push(name);
      return new Promise<void>(resolve => void answers.push(resolve));
    });
    await Promise.resolve();
  };
  const answer = async (count: number) => {
    for (const end of answers.splice(0, count)) end();
    await new Promise(setImmediate);
  };
  return {sent, send, answer};
};

test('whatever hangs, a stop leaves at once; what waits for room leaves when an answer comes', async () => {
  const {sent, send, answer} = setUp();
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
  expect(sent).toEqual(['GetFullProgram', 'GetFullProgram', 'GetisSound']);
  await answer(3);
  expect(sent.slice(3)).toEqual(['GetFullProgram']);
});
