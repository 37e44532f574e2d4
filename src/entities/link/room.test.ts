/*
 * Checks that `createRoom` limits readings and settings by what is under way, yet holds back no
 * decision. Requests hang until the test answers them.
 */
import {createRoom} from './room';

test('whatever hangs, a stop leaves at once; what waits for room leaves when an answer comes', async () => {
  const sent: string[] = [];
  const answers: (() => void)[] = [];
  const room = createRoom();
  const send = async (command: string) => {
    room(command, () => {
      sent.push(command);
      return new Promise<void>(resolve => void answers.push(resolve));
    });
    await Promise.resolve();
  };
  for (let reading = 0; reading < 9; reading += 1) await send('GetFullProgram');
  for (let flip = 0; flip < 4; flip += 1) await send('SetisSound');
  expect(sent).toEqual(['GetFullProgram', 'GetFullProgram', 'GetFullProgram', 'SetisSound']);
  await send('Stop');
  expect(sent.at(-1)).toBe('Stop');

  // Five are under way. The first answer leaves 4, still too many for a setting; the second leaves
  // 3, which lets one setting go but no reading.
  for (const answer of answers.splice(0, 2)) answer();
  await new Promise(setImmediate);
  expect(sent.slice(5)).toEqual(['SetisSound']);
});
