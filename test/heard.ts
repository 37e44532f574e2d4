import type {Page} from 'playwright-core';

/** What a screen reader says by itself from now on: whatever comes into a live region that was there before. */
export const listen = async (page: Page) => {
  const heard: string[] = [];
  await page.exposeFunction('hear', (text: string) => void (text && heard.push(text)));
  await page.evaluate(watchRegions);
  return heard;
};

// Runs in the browser.
const watchRegions = () => {
  const hearOf = ({target, addedNodes}: MutationRecord) => {
    const around = target instanceof Element ? target : target.parentElement;
    if (!around?.closest('[aria-live=polite]')?.checkVisibility()) return;
    const texts = target instanceof Element ? [...addedNodes] : [target];
    for (const {textContent} of texts) (window as unknown as Ears).hear(textContent ?? '');
  };
  const watch = new MutationObserver(records => records.forEach(hearOf));
  watch.observe(document, {subtree: true, childList: true, characterData: true});
};

type Ears = {hear: (text: string) => void};
