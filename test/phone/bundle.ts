import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {Script} from 'node:vm';

const FOLDER = 'build/phone/_expo/static/js/android';

let bundle: Script | undefined;

/** The app as it is shipped, but for its form: text, with the names that its source has. */
export const readBundle = () => {
  const [name = ''] = readdirSync(FOLDER);
  bundle ??= new Script(readFileSync(join(FOLDER, name), 'utf8'), {filename: 'app.js'});
  return bundle;
};
