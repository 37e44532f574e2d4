import {startHome} from '../../home/home';
import {createHand, type Hand} from './hand';
import type {Unplayed} from './native-modules';
import {startPhone} from './start-phone';

type At = {phone: Hand; home: Awaited<ReturnType<typeof startHome>>};

/** For a story that hangs. None is too long for a machine that happens to be busy. */
const A_STORY = 180_000;

/**
 * A story told with the app that people get, on an Android phone that is played, in a home of its own. Whatever throws, also
 * where nobody waits for it, fails it, and so does an error in the app's console.
 */
export const phoneJourney = (story: string, tell: (at: At) => Promise<void>) =>
  test(
    story,
    async () => {
      const home = await startHome({app: 'build/phone'});
      const phone = startPhone(home.world, home.url);
      try {
        phone.openApp();
        await tell({phone: createHand(phone), home});
        expect(phone.complaints).toEqual([]);
      } catch (error) {
        (error as Error).stack += tellOf(phone.unplayed); // Jest shows it whole
        throw error;
      } finally {
        phone.switchOff();
        await home.stop();
      }
    },
    A_STORY,
  );

/** The last modules that the app turned to come first. */
const tellOf = (unplayed: Unplayed) =>
  [
    '\n\nNative methods that were asked for, and are not played:',
    ...[...unplayed].reverse().map(([module, methods]) => `${module}: ${[...methods].join(', ')}`),
  ].join('\n');
