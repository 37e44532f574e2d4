import type {AxiosInstance, AxiosResponse} from 'axios';
import {BASE_PATH, type Configuration} from './configuration';
import {httpClient} from './http-client';
import type {Method, RequestOptions} from './operation-types';
import {type PreparedRequest, prepareRequest, type Values} from './prepare-request';
import {readAnswer} from './read-answer';
import {readOperation} from './read-operation';

/**
 * Makes the four layers of an API class out of its rows. The app calls the methods of the class; below it lie what
 * prepares a request, what makes it ready to send, and what sends it with a client of the caller's. Those three take
 * the parameters one after the other, in the order of the row. A row is read when it is called, not before.
 */
export const createApi = <const Rows extends Record<string, string>>(rows: Rows) => {
  type Name = keyof Rows & string;
  const names = Object.keys(rows) as Name[];
  const read = (name: Name) => readOperation(name, rows[name] as string);

  const ofEach = <Made>(make: (name: Name) => Made) =>
    Object.fromEntries(names.map(name => [name, make(name)])) as Record<Name, Made>;

  const layer = <Result>(call: (name: Name, given: unknown[]) => Promise<Result>) =>
    ofEach(
      name =>
        (...given: unknown[]) =>
          call(name, given),
    );

  const paramCreator = (configuration?: Configuration) =>
    layer(async (name, given) => {
      const operation = read(name);
      const values = operation.parameters.map(({property}, index) => [property, given[index]]);
      const options = given[operation.parameters.length] as RequestOptions | undefined;
      return prepareRequest(operation, Object.fromEntries(values), options, configuration);
    });

  const functional = (configuration?: Configuration) => {
    const prepare = paramCreator(configuration);
    return layer(async (name, given) => createRequestFunction(await prepare[name](...given), configuration));
  };

  const factory = (configuration?: Configuration, basePath?: string, client?: AxiosInstance) => {
    const request = functional(configuration);
    return layer(async (name, given) => (await request[name](...given))(client, basePath));
  };

  class Api extends BaseAPI {}
  Object.assign(
    Api.prototype,
    ofEach(
      name =>
        async function (this: BaseAPI, ...given: [Values?, RequestOptions?]) {
          const operation = read(name);
          const [values = {}, options] = operation.parameters.length ? given : [{}, ...given];
          const request = await prepareRequest(operation, values, options, this.configuration);
          return createRequestFunction(request, this.configuration)(this.client, this.basePath);
        },
    ),
  );

  return [Api as ApiClass<Rows>, paramCreator, functional, factory] as const;
};

export class BaseAPI {
  readonly basePath: string;

  constructor(
    readonly configuration?: Configuration,
    basePath = BASE_PATH,
    readonly client?: AxiosInstance,
  ) {
    this.basePath = configuration?.basePath || basePath;
  }
}

type ApiClass<Rows extends Record<string, string>> = new (
  ...settings: ConstructorParameters<typeof BaseAPI>
) => BaseAPI & {[Name in keyof Rows]: Method<Name, Rows[Name]>};

const createRequestFunction =
  ({url, options}: PreparedRequest, configuration?: Configuration) =>
  async (client = httpClient, basePath = BASE_PATH): Promise<AxiosResponse> => {
    const answer = await client.request({...options, url: (configuration?.basePath || basePath) + url});
    return readAnswer(options.cloud.operation, answer);
  };
