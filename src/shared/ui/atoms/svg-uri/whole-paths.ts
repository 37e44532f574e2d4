/**
 * Whether each path of a picture consists of whole commands. A browser draws the others as far as it can; Android's parser
 * throws, and the app ends.
 */
export const hasWholePaths = (xml: string) =>
  [...xml.matchAll(/\s(d|points)\s*=\s*(["'])(.*?)\2/gs)].every(([, name, , value = '']) =>
    isWhole(name === 'd' || !value ? value : `M${value}`),
  );

const isWhole = (path: string) =>
  /^[ \t\n\f\r]*(m|$)/i.test(path) && (path.match(/[a-df-z][^a-df-z]*/gi) ?? []).every(isWholeCommand);

/** How many numbers a command takes. After that many, it begins anew without its letter. */
const sizes = new Map(Object.entries({m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0}));

const NUMBER = /[ \t\n\f\r]*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?[ \t\n\f\r]*,?/iy;
/** An arc has two, which need nothing between them and what follows. */
const FLAG = /[ \t\n\f\r]*[01],?/y;
const END = /[ \t\n\f\r]*$/y;

function isWholeCommand(command: string) {
  const size = sizes.get(command.charAt(0).toLowerCase());
  if (size === undefined) return false;
  let count = 0;
  for (let at = 1; !matchesAt(END, command, at); count += 1) {
    const isFlag = size === 7 && (count % 7 === 3 || count % 7 === 4);
    const part = isFlag ? FLAG : NUMBER;
    if (!matchesAt(part, command, at)) return false;
    at = part.lastIndex;
  }
  return size ? count > 0 && count % size === 0 : count === 0;
}

function matchesAt(pattern: RegExp, text: string, at: number) {
  pattern.lastIndex = at;
  return pattern.test(text);
}
