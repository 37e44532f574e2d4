import type {RequestOptions} from './operation-types';

/** Stands at the front of every address until the request pipeline puts that of the current environment there. */
export const BASE_PATH = 'https://cloud.invalid';

/** What all calls of one API instance have in common. */
export type Configuration = {
  basePath?: string;
  /** A bearer; the app leaves it to the request pipeline. */
  accessToken?: string | (() => string | Promise<string>);
  /** For the one operation that signs in with a name and a password. */
  username?: string;
  password?: string;
  /** Laid under the options of every call. */
  baseOptions?: RequestOptions;
  formDataCtor?: new () => FormData;
};

export const apiConfig: Configuration = {basePath: BASE_PATH};
