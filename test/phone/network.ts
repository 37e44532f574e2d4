/*
 * Plays the phone's network with Node.js's `fetch`, sending every request to the home and telling
 * the outcome by events. It also reports a phone that is always online.
 */
import type {Played} from './native-modules';
import type {Emit} from './start-phone';

/** Whatever address the app was built for, the home answers. */
export const playNetwork = (home: string, emit: Emit): Played => ({
  Networking: {
    sendRequest: async (
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      {string: body}: {string?: string},
      responseType: string,
    ) => {
      // An HTTP error status still arrives as a response; only a bad URL or a failed `fetch` ends
      // in the catch, which completes the request with the error's text.
      try {
        const {pathname, search} = new URL(url);
        const response = await fetch(home + pathname + search, {method, headers, body});
        const bytes = Buffer.from(await response.arrayBuffer());
        emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
        // Events carry only strings, so anything but text goes as base64.
        emit('didReceiveNetworkData', [id, bytes.toString(responseType === 'text' ? 'utf8' : 'base64')]);
        emit('didCompleteNetworkResponse', [id, null]);
      } catch (error) {
        emit('didCompleteNetworkResponse', [id, String(error)]);
      }
    },
  },
  RNCNetInfo: {
    getCurrentState: async () => ({type: 'wifi', isConnected: true, isInternetReachable: true, details: {}}),
  },
});
