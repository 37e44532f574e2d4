/** Whether the link opens the tool (true) or closes it (false). Other links are not the tool's. */
export const readToolLink = (link: string): boolean | undefined => {
  const [tool, word = ''] = segmentsOf(link);
  if (tool !== 'wendrake') return undefined;
  return new Map([
    ['open', true],
    ['close', false],
  ]).get(word.trim());
};

/** A web page's link begins with its host, one of the app's own with its first segment. */
const segmentsOf = (link: string) =>
  decode(link.replace(/^https?:\/\/[^/]*\/|^[\w.+-]+:\/\//, '').replace(/[?#].*/, '')).split('/');

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};
