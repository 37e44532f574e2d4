/*
 * Sends one report through the cutting of queries, with addresses in running text, in nested data
 * and as a bare query.
 */
import {withoutQueries} from './without-queries';

test('a crash report names the addresses that were asked, but not what stood in their queries', () => {
  const scope: Record<string, unknown> = {};
  // A circle: following it would never end, so the report passes only if this part is handed on
  // untouched.
  scope.itself = scope;
  // '#top' goes with its query, while 'Why? a=b' stays, because a space follows the question mark.
  const report = {
    message: 'GET https://cloud/v1/token?pushToken=secret#top failed. Why? a=b',
    breadcrumbs: [{category: 'xhr', data: {url: 'https://cloud/v1/rooms?id=7&name=x', status_code: 500}}],
    contexts: {trace: {data: {'http.query': '?pushToken=secret'}}},
    sdkProcessingMetadata: scope,
  };
  expect(withoutQueries(report)).toEqual({
    message: 'GET https://cloud/v1/token failed. Why? a=b',
    breadcrumbs: [{category: 'xhr', data: {url: 'https://cloud/v1/rooms', status_code: 500}}],
    contexts: {trace: {data: {'http.query': ''}}},
    sdkProcessingMetadata: scope,
  });
});
