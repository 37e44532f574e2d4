/**
 * Names the texts that can't be read or pressed as they should: letters that leave their box, or lie over another text,
 * an icon or a button, and words that go on in the next line. A text that ends in "…" is none of them. Runs in the browser.
 */
export const findCutOff = () => {
  // The types and helpers stand inside the function because a function sent to the browser goes as
  // source text and can't reach the module around it.
  type Box = {left: number; right: number; top: number; bottom: number};
  type Line = Box & {text: string; element: Element};
  // Pixels by which boxes may overrun or overlap before it counts, so that fractions of a pixel
  // raise no fault.
  const SLACK = 2;
  const ICON = 32;

  const isShown = (element: Element) =>
    element.checkVisibility({opacityProperty: true, visibilityProperty: true});
  // A ground with an alpha of 0 counts as none: "rgba(0, 0, 0, 0)" is not painted, "rgba(0, 0, 0,
  // 0.5)" is.
  const isPainted = (element: Element) =>
    !/^(transparent|rgba\(.*, 0\))$/.test(getComputedStyle(element).backgroundColor);
  const scrolls = (element: Element) => /auto|scroll/.test(getComputedStyle(element).overflow);

  /** What is seen of a line whose end the browser leaves out. */
  const shorten = (line: Line, {left, right, top, bottom}: Box) => {
    // Changes the line in place. One that lies wholly outside the box ends up with no width or
    // height, and is then dropped by the check before lines.push.
    line.left = Math.max(line.left, left);
    line.right = Math.min(line.right, right);
    line.top = Math.max(line.top, top);
    line.bottom = Math.min(line.bottom, bottom);
  };

  const isBroken = (node: Node, word: RegExpExecArray) => {
    const range = document.createRange();
    range.setStart(node, word.index);
    range.setEnd(node, word.index + word[0].length);
    const lines = Array.from(range.getClientRects());
    // A word has a rectangle for each line it runs over. If the first ends at 120, another that
    // begins below 118 means that the word was broken. A word without rectangles is not.
    return lines.some(({top}) => top > (lines[0]?.bottom ?? 0) - SLACK);
  };

  const lines: Line[] = [];
  const broken: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode;
    const element = node.parentElement;
    const text = node.textContent?.trim();
    if (!text || !element || !isShown(element) || !element.closest('#root')) continue;
    const {fontSize, textOverflow} = getComputedStyle(element);
    const size = Number.parseFloat(fontSize);
    // Matched in the untrimmed text, since the index of a word has to be its offset in the node.
    const words = Array.from((node.textContent ?? '').matchAll(/[\p{L}\d]+/gu));
    broken.push(...words.filter(word => isBroken(node, word)).map(word => word[0]));
    const range = document.createRange();
    range.selectNodeContents(node);
    // A wrapped text yields several lines, all carrying the full text. For letters of 20 pixels
    // the top moves down by 4 and the bottom up by 1.
    Array.from(range.getClientRects()).forEach(({left, right, top, bottom}) => {
      // The font leaves room above and below its letters.
      const line = {text, element, left, right, top: top + 0.2 * size, bottom: bottom - 0.05 * size};
      if (textOverflow === 'ellipsis') shorten(line, element.getBoundingClientRect());
      if (line.right > line.left && line.bottom > line.top) lines.push(line);
    });
  }

  const leavesBox = (line: Line) => {
    // Climbs from the text's own element and stops at the first that scrolls, because content may
    // well reach beyond the visible part of that one.
    for (let box: Element | null = line.element; box && !scrolls(box); box = box.parentElement) {
      const {left, right, top, bottom} = box.getBoundingClientRect();
      const isOutside =
        line.left < left - SLACK ||
        line.right > right + SLACK ||
        line.top < top - SLACK ||
        line.bottom > bottom + SLACK;
      // Leaving a box matters where it can be seen: the box has a ground of its own, or it doesn't
      // let its content overflow visibly.
      if (isOutside && (isPainted(box) || getComputedStyle(box).overflow !== 'visible')) return true;
    }
    return false;
  };

  // Both directions must overlap by more than the slack. Boxes that share 2 pixels of width don't
  // meet, those that share 3 do if their heights overlap too.
  const meet = (one: Box, other: Box) =>
    Math.min(one.right, other.right) - Math.max(one.left, other.left) > SLACK &&
    Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > SLACK;

  /** Whether it floats above the other with a ground of its own, or is scrolled below it. */
  const isApart = (element: Element | null, other: Element) => {
    // Remembered on the way up, so a painted child within a positioned parent counts as floating.
    // The climb ends at the first ancestor that holds both elements.
    let hasGround = false;
    for (let one = element; one && !one.contains(other); one = one.parentElement) {
      hasGround ||= isPainted(one);
      if (scrolls(one) || (hasGround && /absolute|fixed/.test(getComputedStyle(one).position))) return true;
    }
    return false;
  };

  const fields = Array.from(document.querySelectorAll<HTMLInputElement>('input[type=text]')).filter(isShown);
  const tooSmall = fields.filter(field => {
    const size = Number.parseFloat(getComputedStyle(field).fontSize);
    // Either the value is wider than its field, or the field is lower than the letters: at 20
    // pixels it needs a height of 18.
    return field.scrollWidth > field.clientWidth + SLACK || field.clientHeight < size - SLACK;
  });

  const faults = [
    ...lines.filter(leavesBox).map(({text}) => `leaves its box: ${text}`),
    ...broken.map(word => `broken: ${word}`),
    ...tooSmall.map(({value}) => `too large for its field: ${value}`),
  ];
  const buttons = Array.from(document.querySelectorAll('[role=button], [role=switch]')).filter(isShown);
  const icons = Array.from(document.querySelectorAll('svg')).filter(
    icon => isShown(icon) && icon.getBoundingClientRect().width <= ICON,
  );
  // A small square around the centre. As meeting takes more than 2 pixels, a text may touch the
  // edge of an icon, but not reach past its middle.
  const middleOf = (icon: Element): Box => {
    const {x, y, width, height} = icon.getBoundingClientRect();
    const left = x + width / 2;
    const top = y + height / 2;
    return {left: left - SLACK, right: left + SLACK, top: top - SLACK, bottom: top + SLACK};
  };
  lines.forEach((line, at) => {
    // Looks at later lines only, so a pair is compared once.
    lines.slice(at + 1).forEach(other => {
      if (other.element === line.element || !meet(line, other)) return;
      if (isApart(line.element, other.element) || isApart(other.element, line.element)) return;
      faults.push(`over each other: ${line.text}, ${other.text}`);
    });
    icons.forEach(icon => {
      if (!meet(line, middleOf(icon)) || isApart(icon, line.element)) return;
      if (!isApart(line.element, icon)) faults.push(`over an icon: ${line.text}`);
    });
    buttons.forEach(button => {
      if (button.contains(line.element) || !meet(line, button.getBoundingClientRect())) return;
      // The climb starts at the button's parent. A button's own ground and position are no excuse
      // for covering a text; a floating container around it is.
      if (isApart(line.element, button) || isApart(button.parentElement, line.element)) return;
      faults.push(`over a button: ${line.text}, ${button.ariaLabel ?? button.textContent}`);
    });
  });
  // Lines of one wrapped text can raise the same message, which is reported once.
  return Array.from(new Set(faults));
};
