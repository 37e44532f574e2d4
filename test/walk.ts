import type {Page} from 'playwright-core';

const BACK = 'Назад';

/** What ends the walk, or the account. */
const LEFT_ALONE = [BACK, 'Выход', 'Выйти', 'Удалить'];

/**
 * Opens whatever can be opened from the page on top, so many pages deep, and comes back. Lists what it pressed. `look` is
 * called after each press, with the way there.
 */
export const walk = async (
  page: Page,
  depth: number,
  look?: (path: string) => Promise<void>,
  path = '',
): Promise<string[]> => {
  const pressed: string[] = [];
  const seen = [...LEFT_ALONE];
  const pages = await backButtons(page).count();
  for (;;) {
    await goBack(page, pages);
    await closeDialog(page);
    const button = (await page.evaluateHandle(findNext, seen)).asElement();
    if (!button) return pressed;
    const name = (await button.evaluate(nameOf)).replace(/\d.*/, '');
    seen.push(name);
    pressed.push(name);
    await button.evaluate(click);
    const opened = backButtons(page).nth(pages).waitFor({state: 'attached', timeout: 100});
    await opened.catch(() => page.evaluate(hasSettled)); // a busy machine opens it later
    const isOpen = (await backButtons(page).count()) > pages;
    await look?.(`${path}/${name}`);
    if (isOpen && depth > 1) pressed.push(...(await walk(page, depth - 1, look, `${path}/${name}`)));
  }
};

const backButtons = (page: Page) => page.getByRole('button', {name: BACK, includeHidden: true});

const goBack = async (page: Page, pages: number) => {
  for (let tries = 0; tries < 3 && (await backButtons(page).count()) > pages; tries += 1) {
    await backButtons(page).last().evaluate(click);
    await page.waitForTimeout(100);
    await page.evaluate(hasSettled);
  }
};

/** An alert may come late, or a picker stay open: it would lie over all other pages. */
const closeDialog = async (page: Page) => {
  for (const way of await page.locator('dialog button').all()) {
    const name = await way.innerText();
    if (!LEFT_ALONE.some(one => name.startsWith(one))) return way.evaluate(click);
  }
};

// What follows runs in the browser.

/** Reaches what a snack covers, too. */
const click = (button: Element) => (button as HTMLElement).click();

/** A page that is opened for the first time fetches its code. */
const hasSettled = () =>
  new Promise<void>(done => {
    const look = () => {
      const isFetching = document.querySelector('head > script[src]');
      requestIdleCallback(isFetching ? look : () => done(), {timeout: 5000});
    };
    look();
  });

const nameOf = (button: Element) => button.getAttribute('aria-label') || button.textContent || '';

/** A tab takes the buttons beside it along: it comes last. */
const findNext = (seen: string[]) => {
  const all = ['button', 'tab'].flatMap(role => Array.from(document.querySelectorAll(`[role=${role}]`)));
  return all.find(button => {
    const name = button.getAttribute('aria-label') || button.textContent || '';
    const box = button.getBoundingClientRect();
    const there = document.elementsFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    const onTop = there.find(element => !element.matches('[data-testid=touch-shield]'));
    return onTop && button.contains(onTop) && name && !seen.some(one => name.startsWith(one));
  });
};
