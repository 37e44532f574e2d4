import axios, {type AxiosRequestHeaders} from 'axios';
import {httpClient} from './http-client';

type Sent = {
  /** Method and address, such as "GET https://cloud.invalid/v1/rooms". */
  request: string;
  headers: AxiosRequestHeaders;
  body: unknown;
};

type Answer = {status?: number; data?: unknown};

/** For unit tests: stands in for the network and answers each request; `none` is no answer at all. Lists what was sent. */
export const fakeCloud = (
  answer: (sent: Sent) => Answer | 'none' | Promise<Answer | 'none'> = () => ({}),
) => {
  const sent: Sent[] = [];
  httpClient.defaults.adapter = async config => {
    const {method = '', url, headers, data: body} = config;
    const one = {request: `${method.toUpperCase()} ${url}`, headers, body};
    sent.push(one);
    const given = await answer(one);
    if (given === 'none') throw new axios.AxiosError('Network Error', 'ERR_NETWORK', config);
    const {status = 200, data} = given;
    const response = {status, data, statusText: '', headers: {}, config};
    if (status < 300) return response;
    throw new axios.AxiosError(`Status ${status}`, undefined, config, null, response);
  };
  return sent;
};
