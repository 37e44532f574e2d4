import {create} from 'axios';
import {prepare, takeAnswer, takeFailure} from './pipeline';

/**
 * The one client through which every request to the cloud leaves. Nothing else goes through it, since it carries the
 * user's token: pictures and files of other hosts are fetched without it.
 *
 * It is made for the first request, not at start: the first screen doesn't wait for it.
 */
export const httpClient = create({
  timeout: 30_000,
  // Bodies come ready to send. Null where there is none: the client would otherwise take "Content-Type" away.
  transformRequest: body => body ?? null,
});

httpClient.interceptors.request.use(prepare);
httpClient.interceptors.response.use(takeAnswer, takeFailure);
