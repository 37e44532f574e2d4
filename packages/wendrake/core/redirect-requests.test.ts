import axios, {type InternalAxiosRequestConfig} from 'axios';
import {redirectRequests} from './redirect-requests';

const setUp = (url: string, status = 200) => {
  const sent: InternalAxiosRequestConfig[] = [];
  const client = axios.create({
    adapter: async config => {
      sent.push(config);
      const answer = {status, data: {}, statusText: '', headers: {}, config};
      if (status < 300) return answer;
      throw new axios.AxiosError('Refused', undefined, config, null, answer);
    },
  });
  const stop = redirectRequests(client, () => ({
    url,
    headers: {authorization: 'Bearer mock'},
    body: 'mocked',
  }));
  const ask = () => client.post('https://cloud/v1/rooms', 'own', {headers: {Authorization: 'Bearer person'}});
  return {sent, stop, ask};
};

test('the request goes elsewhere, and the app knows it as it was, also when it is refused', async () => {
  const {sent, ask} = setUp('http://mock/v1/rooms', 401);
  const refusal = await ask().catch(error => error);
  expect(sent[0]).toMatchObject({url: 'http://mock/v1/rooms', data: 'mocked'});
  expect(sent[0]?.headers.get('Authorization')).toBe('Bearer mock');
  for (const request of [refusal.config, refusal.response.config]) {
    expect(request).toMatchObject({url: 'https://cloud/v1/rooms', data: 'own'});
    expect(request.headers.get('Authorization')).toBe('Bearer person');
  }
});

test('without an address for the mock server nothing is sent', async () => {
  const {sent, ask} = setUp('/v1/rooms');
  await expect(ask()).rejects.toMatchObject({code: 'ERR_NETWORK'});
  expect(sent).toEqual([]);
});

test('once the tool is closed, requests leave as they are', async () => {
  const {sent, stop, ask} = setUp('http://mock/v1/rooms');
  stop();
  await ask();
  expect(sent[0]?.url).toBe('https://cloud/v1/rooms');
});
