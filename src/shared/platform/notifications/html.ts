import type {LocalNotification} from './types';

const written: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '\n': '<br>'};
const read = Object.fromEntries(Object.entries(written).map(([sign, html]) => [html, sign]));

const toHtml = (text: string) => text.replace(/[&<>\n]/g, sign => written[sign] ?? sign);
const fromHtml = (html: string) => html.replace(/&amp;|&lt;|&gt;|<br>/g, part => read[part] ?? part);

const withTexts = (change: (text: string) => string) => (notification: LocalNotification) => {
  const texts = (['title', 'subtitle', 'body'] as const).map(name => [name, notification[name]] as const);
  const changed = texts.flatMap(([name, text]) => (text === undefined ? [] : [[name, change(text)]]));
  return {...notification, ...Object.fromEntries(changed)} as LocalNotification;
};

/** On Android the library takes the texts of a notification for HTML, and hands them back as it got them. */
export const inHtml = withTexts(toHtml);
export const outOfHtml = withTexts(fromHtml);
