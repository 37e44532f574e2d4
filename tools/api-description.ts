// Writes the API description that the developer tool shows into a folder, for mock servers.
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {apiDescription} from '../src/shell/developer-tool/api-description';

const [folder = 'dist'] = process.argv.slice(2);
mkdirSync(folder, {recursive: true});
writeFileSync(join(folder, 'api-description.json'), JSON.stringify(apiDescription));
