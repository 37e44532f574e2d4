/*
 * Opens the stories page, where components are shown one by one, and checks that they draw and
 * react. The first journey runs a function inside the browser for each link and asserts nothing
 * itself, so it relies on a failing page to fail the journey. The second changes a value, reads
 * the list of calls and crosses over to the app.
 */
import {journey} from './journey';

journey('every component draws by itself, in the light and in the dark theme', async ({page, home}) => {
  await page.goto(`${home.url}/stories`);
  // elementHandles does not wait, and on a page that is still empty the loop would pass without a
  // single story.
  await page.getByRole('link').first().waitFor();
  // A story may hold links of its own.
  for (const story of await page.getByRole('link').elementHandles()) await story.evaluate(drawInBothThemes);
});

journey(
  'a component is given other values, and its calls are listed; the app is one press away',
  async ({page, home}) => {
    const tab = (name: string) => page.getByRole('tab', {name, exact: true});
    await page.goto(`${home.url}/stories`);
    await page.getByLabel('Search').fill('molecules/button');
    await page.getByRole('link', {name: 'ButtonStory'}).click();
    await tab('controls').click();
    await page.getByLabel('children').fill('Вскипятить');
    // The button is looked up by the text just typed, so finding it already proves that the new
    // value reached the component.
    await page.getByRole('button', {name: 'Вскипятить'}).click();
    await tab('actions').click();
    await page.getByText(/^press!/).waitFor();
    await page.getByRole('button', {name: 'Перейти к приложению'}).click();
    await page.getByRole('button', {name: 'Войти'}).waitFor();
  },
);

/** Runs in the browser. */
const drawInBothThemes = (story: HTMLElement | SVGElement) => {
  // Resolves with the next frame. The theme is pressed after that, so the story gets a frame in
  // the one theme before the other is asked for.
  const press = (element?: Element) => {
    (element as HTMLElement).click();
    return new Promise(requestAnimationFrame); // what is pressed together is drawn once
  };
  const buttons = Array.from(document.querySelectorAll('[role=button]'));
  const theme = buttons.find(({textContent}) => textContent === 'Change theme');
  return press(story).then(() => press(theme));
};
