import axios, {AxiosHeaders, type AxiosInstance, type InternalAxiosRequestConfig} from 'axios';
import type {Changes} from './resolve-request';

/**
 * Changes requests at the last moment, behind all that the app does to them. The app keeps the request that it knows,
 * and may send it again. The answer ends it.
 */
export const redirectRequests = (
  client: AxiosInstance,
  resolve: (request: {method: string; url: string; body: unknown}) => Changes | null,
) => {
  const {adapter} = client.defaults;
  client.defaults.adapter = async request => {
    const send = axios.getAdapter(adapter, request);
    const {method = 'get', url = '', data: body} = request;
    const changes = resolve({method, url, body});
    if (!changes) return send(request);
    if (!URL.canParse(changes.url)) {
      throw new axios.AxiosError('The mock server has no address', axios.AxiosError.ERR_NETWORK, request);
    }
    const headers = new AxiosHeaders(request.headers).set(changes.headers);
    return send({...request, url: changes.url, headers, data: changes.body}).then(
      answer => ({...answer, config: request}),
      error => {
        throw withRequest(error, request);
      },
    );
  };
  return () => {
    client.defaults.adapter = adapter;
  };
};

const withRequest = (error: unknown, request: InternalAxiosRequestConfig) => {
  if (axios.isAxiosError(error)) {
    error.config = request;
    if (error.response) error.response.config = request;
  }
  return error;
};
