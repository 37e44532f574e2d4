import axios, {type AxiosRequestHeaders} from 'axios';
import {httpClient} from './http-client';

type Sent = {
  /** Method and address, such as "GET https://cloud.invalid/v1/rooms". */
  request: string;
  headers: AxiosRequestHeaders;
  body: unknown;
};

type Answer = {status?: number; data?: unknown};

/** A line that is lost, and a cloud that never answers. */
const errors = {none: axios.AxiosError.ERR_NETWORK, late: axios.AxiosError.ECONNABORTED};

type Reaction = Answer | keyof typeof errors;

/** For unit tests: stands in for the network and answers each request. Lists what was sent. */
export const fakeCloud = (answer: (sent: Sent) => Reaction | Promise<Reaction> = () => ({})) => {
  const sent: Sent[] = [];
  httpClient.defaults.adapter = async config => {
    const {method = '', url, headers, data: body} = config;
    const one = {request: `${method.toUpperCase()} ${url}`, headers, body};
    sent.push(one);
    const given = await answer(one);
    if (typeof given === 'string') throw new axios.AxiosError('No answer', errors[given], config);
    const {status = 200, data} = given;
    const response = {status, data, statusText: '', headers: {}, config};
    if (status < 300) return response;
    throw new axios.AxiosError(`Status ${status}`, undefined, config, null, response);
  };
  return sent;
};
