import type {Page} from 'playwright-core';

/**
 * Does to the page what a browser's translation does: elements of its own take the place of every text, now and as the
 * page goes on. The words stay, for the journey to read.
 */
export const translate = (page: Page) =>
  page.evaluate(() => {
    const translateAll = () => {
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const texts: Node[] = [];
      while (walker.nextNode()) texts.push(walker.currentNode);
      for (const text of texts) {
        if (text.parentElement?.closest('font, style, script')) continue;
        const translation = document.createElement('font');
        translation.textContent = text.textContent;
        text.parentElement?.replaceChild(translation, text);
      }
    };
    translateAll();
    new MutationObserver(translateAll).observe(document.body, {
      childList: true,
      subtree: true,
      characterData: true,
    });
  });
