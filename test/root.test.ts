/*
 * Checks what stands above the single pages: the gates that cover the app until something is
 * turned on or allowed, invitations that arrive by link, and page code that can't be fetched. The
 * phone's settings, a link or a blocked script are changed from outside, and the app has to put
 * the right screen in front and later give way again.
 */
import type {Route} from 'playwright-core';
import {journey} from './journey';
import {press} from './press';
import {says} from './says';
import {signIn} from './sign-in';

journey(
  'a gate also takes the place of a web page left open, and gives way to the home',
  async ({page, home}) => {
    const {phone, user} = home.world;
    await signIn(page, user);
    await press(page, 'Настройки');
    await press(page, 'Политика конфиденциальности');
    await page.frameLocator('iframe').getByText('Политика').waitFor();

    phone.change({isLocationOn: false});
    await page.getByText('Включите геолокацию').waitFor();
    phone.change({isLocationOn: true});
    await page.getByText('Мой дом').waitFor();
  },
);

journey('an invitation waits until somebody has signed in, and leads back home', async ({page, home}) => {
  const {cloud, phone, user} = home.world;
  // Prepared before the link is opened, as the app may ask about the invitation as soon as
  // somebody has signed in.
  cloud.answerNext('POST /v1/devices/share', 410); // whichever way it refuses
  await page.getByRole('button', {name: 'Войти'}).waitFor();
  // Opened while nobody is signed in, so the app has to remember the link across the sign-in.
  phone.openLink('https://link.corvane.example/share?token=used');
  await signIn(page, user);
  await says(page, 'Ссылка более неактивна. Запросите ссылку повторно и попробуйте ещё раз');
  await press(page, 'Закрыть');
  await page.getByText('Мой дом').waitFor();
});

journey('an invitation that opens the app waits until every gate is open', async ({page, home}) => {
  const {phone, user} = home.world;
  // Closes two gates at once, for the location and for notifications. The invitation may be
  // answered only after both have been passed, one after the other.
  phone.change({remoteConfig: {is_notifications_available_v2: true}, isLocationOn: false});
  await signIn(page, user);
  await page.goto(`${home.url}/share?token=used`);
  await page.getByText('Включите геолокацию').waitFor();
  phone.change({isLocationOn: true});
  await press(page, 'Разрешить');
  await says(page, 'Ссылка более неактивна. Запросите ссылку повторно и попробуйте ещё раз');
});

journey(
  "a page whose code can't be fetched says so, leaves a way back, and opens once it can",
  async ({page, home}) => {
    await signIn(page, home.world.user);
    await page.getByText('Мой дом').waitFor();
    // The main screen is already there, so from now on only the code of pages not yet opened is
    // missing.
    await page.route('**/*.js', request => request.abort());
    await press(page, 'Настройки');
    await page.getByText('Страница не загрузилась').waitFor();
    await press(page, 'Назад');
    // A second try has to fail in the same way, which shows that the way back left the app usable.
    await press(page, 'Настройки');
    await page.getByText('Страница не загрузилась').waitFor();
    await page.unroute('**/*.js');
    // Nothing is pressed after the scripts can be fetched again: the waiting page has to try by
    // itself.
    await page.getByText('Настройки приложения').waitFor();
  },
);

journey('a tab whose code a newer build no longer has opens anew, but not for ever', async ({page, home}) => {
  await signIn(page, home.world.user);
  await page.getByText('Мой дом').waitFor();
  const gone = `${home.url}/gone.js`;
  // Answers a request for any script with what the home itself says to a file that it doesn't
  // have, so the app meets the home's real answer.
  const answerGone = async (request: Route) => request.fulfill({response: await request.fetch({url: gone})});
  // Just one script is gone. After the page has loaded anew the code arrives as usual, and the
  // second press opens the settings.
  await page.route('**/*.js', answerGone, {times: 1});
  const anew = page.waitForEvent('load');
  await press(page, 'Настройки');
  await anew;
  await press(page, 'Настройки');
  await page.getByText('Настройки приложения').waitFor();

  const addScript = () => page.addScriptTag({url: gone});
  // The page loads anew while the tag is being added, which breaks off the adding; hence the
  // rejection is expected here. Both are awaited together so that neither is missed.
  await Promise.all([page.waitForEvent('load'), expect(addScript()).rejects.toThrow()]);
  // The same script once more must not load the page again: this time the adding has to succeed.
  await addScript();
});
