/*
 * Checks what SvgUri draws for good, failed and damaged answers, with `fetch` replaced and a real
 * query client and dark theme around it.
 */
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {render, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import {SvgXml} from 'react-native-svg';
import {darkTheme, ThemeProvider} from '../../theme';
import {SvgUri} from './svg-uri';

const picture = '<svg viewBox="0 0 1 1"><path d="M0 0h1v1z" fill="#191919" stroke="#191919"/></svg>';

let queries: QueryClient;

/**
 * Two pictures with one address share a query, which is how the tests see that it is fetched once.
 * Only the first has a fallback.
 */
function show(uri: string, status: number, body = picture) {
  globalThis.fetch = jest.fn(async () => ({ok: status === 200, status, text: async () => body}) as Response);
  // A new client for each case, since the cases reuse an address and would find the earlier
  // answer. Without retries a failure settles at once, and an endless `gcTime` sets no timer that
  // could outlive the test.
  queries = new QueryClient({
    defaultOptions: {queries: {retry: false, gcTime: Number.POSITIVE_INFINITY}},
  });
  render(
    <QueryClientProvider client={queries}>
      <ThemeProvider theme={darkTheme}>
        <SvgUri uri={uri} fallback={<Text>nothing yet</Text>} />
        <SvgUri uri={uri} />
      </ThemeProvider>
    </QueryClientProvider>,
  );
}

test.each([
  ['https://cloud/kettle.svg', 200],
  ['file:///kettle.svg', 0],
])('%s answering %i is drawn white in the dark theme, and fetched once', async (uri, status) => {
  show(uri, status);
  const [drawn] = await waitFor(() => screen.UNSAFE_getAllByType(SvgXml));
  expect(drawn?.props.xml).toBe(picture.replaceAll('#191919', '#FFFFFF'));
  expect(screen.queryByText('nothing yet')).toBeNull();
  expect(fetch).toHaveBeenCalledTimes(1);
});

// The first two fail by status, as 0 is accepted only for local files. The rest answer 200 with
// text that is no SVG, or one cut short.
test.each([
  ['https://cloud/kettle.svg', 404, picture],
  ['https://cloud/kettle.svg', 0, picture],
  ['https://cloud/kettle.svg', 200, '<html>Sign in</html>'],
  ['https://cloud/kettle.svg', 200, '<svg><path'],
  ['https://cloud/kettle.svg', 200, picture.replace('1v1z', '1v')],
])('%s answering %i with %s shows the fallback', async (uri, status, body) => {
  show(uri, status, body);
  // The fallback is there from the start, so looking before the fetch has ended would prove
  // nothing.
  await waitFor(() => expect(queries.isFetching()).toBe(0));
  expect(screen.getByText('nothing yet')).toBeTruthy();
});
