/*
 * Checks that `outOfHtml` undoes `inHtml`, even for text that already looks like HTML: `&lt;`
 * becomes `&amp;lt;` and comes back as `&lt;`.
 */
import {inHtml, outOfHtml} from './html';

test('a notification keeps its signs and lines, on the phone and back in the app', () => {
  // The id and the data hold a `<` too, and must stay as they are.
  const push = {id: '1<2', title: 'Скидка <50 %', body: 'Чай & кофе\nВода > 90 °C, &lt;br>', data: {a: '<'}};
  const written = {
    ...push,
    title: 'Скидка &lt;50 %',
    body: 'Чай &amp; кофе<br>Вода &gt; 90 °C, &amp;lt;br&gt;',
  };
  expect(inHtml(push)).toEqual(written);
  expect(outOfHtml(written)).toEqual(push);
});
