import {act, render} from '@testing-library/react-native';
import {BackHandler, DeviceEventEmitter} from 'react-native';
import type {WebViewProps as NativeProps} from 'react-native-webview';
import {foreground} from '../foreground';
import {WebView} from '.';

/**
 * Jest lifts the mock's factory above the imports and lets it use outer variables whose names
 * begin with "mock".
 */
const mockGoBack = jest.fn();
const mockRun = jest.fn();
let mockProps: NativeProps;
/**
 * Counts mounts, not renders. It runs on from test to test, so a test compares it with an earlier
 * reading.
 */
let mockPages = 0;

jest.mock('react-native-webview', () => ({
  WebView: (props: NativeProps & {ref: React.RefObject<unknown>}) => {
    mockProps = props;
    // Fills the component's ref with the two methods that it calls on the view. React is required
    // here because the lifted factory cannot use an import.
    require('react').useImperativeHandle(props.ref, () => ({goBack: mockGoBack, injectJavaScript: mockRun}));
    require('react').useEffect(() => void mockPages++, []);
    return null;
  },
}));

/**
 * Gives the answer to the native view's question: true lets it load the address, false keeps the
 * page where it is.
 */
const press = (url: string) => mockProps.onShouldStartLoadWithRequest?.({url} as never);

test('a link to another app leaves the page as it is', () => {
  const onLink = jest.fn();
  render(<WebView source={{uri: 'https://a.ru'}} onLink={onLink} />);
  // `unknown:` is refused as well, but `onLink` hears nothing of it, as neither a page nor a known
  // app serves it.
  expect(['https://a.ru/b', 'mailto:help@a.ru', 'unknown:'].map(press)).toEqual([true, false, false]);
  expect(onLink.mock.calls).toEqual([[{link: 'mailto:help@a.ru'}]]);
});

// Each row ends with the scripts expected to run in the page and the calls expected on `onLink`;
// one of the two stays empty.
test.each([
  ['a page of the web', {uri: 'https://a.ru'}, [['location.href = "https://b.ru/"']], []],
  ['a page of the app', {html: ''}, [], [[{link: 'https://b.ru/'}]]],
])('a link to a new window on %s is not lost', (_what, source, run, opened) => {
  const onLink = jest.fn();
  // The rows share this mock, so calls from the row before are wiped.
  mockRun.mockClear();
  render(<WebView source={source} onLink={onLink} />);
  mockProps.onOpenWindow?.({nativeEvent: {targetUrl: 'https://b.ru/'}} as never);
  expect([mockRun.mock.calls, onLink.mock.calls]).toEqual([run, opened]);
});

test('"back" leaves the page only from where it began, and another that lies over it at once', () => {
  const leave = jest.fn(() => true);
  // Added before the page is rendered: the newest handler is asked first, so this one hears just
  // the presses that the page lets through.
  BackHandler.addEventListener('hardwareBackPress', leave);
  const {rerender} = render(<WebView source={{uri: 'https://a.ru'}} />);
  const back = () => DeviceEventEmitter.emit('hardwareBackPress');
  mockProps.onNavigationStateChange?.({canGoBack: true} as never);
  back();
  expect([mockGoBack.mock.calls.length, leave.mock.calls.length]).toEqual([1, 0]);
  // Covered, the page gives up its handler although it could still go back, so the press reaches
  // `leave`.
  rerender(<WebView source={{uri: 'https://a.ru'}} isCovered />);
  back();
  expect([mockGoBack.mock.calls.length, leave.mock.calls.length]).toEqual([1, 1]);
  rerender(<WebView source={{uri: 'https://a.ru'}} />);
  mockProps.onNavigationStateChange?.({canGoBack: false} as never);
  back();
  expect([mockGoBack.mock.calls.length, leave.mock.calls.length]).toEqual([1, 2]);
});

test('a page that Android has ended while the app was away is loaded again on return; one that crashes has failed', () => {
  const isInFront = jest.spyOn(foreground, 'isInFront').mockReturnValue(false);
  const onChange = jest.spyOn(foreground, 'onChange');
  const onFail = jest.fn();
  render(<WebView source={{uri: 'https://a.ru'}} onFail={onFail} />);
  const end = (didCrash: boolean) =>
    act(() => mockProps.onRenderProcessGone?.({nativeEvent: {didCrash}} as never));
  const before = mockPages;
  end(false);
  // Still away: the view is gone and none has been mounted in its place.
  expect(mockPages).toBe(before);
  isInFront.mockReturnValue(true);
  // Calls the listener of the latest subscription, as a return to the front would.
  act(() => onChange.mock.lastCall?.[0](true));
  expect(mockPages).toBe(before + 1);
  expect(onFail).not.toHaveBeenCalled();
  // After a crash the view stays mounted, so the count holds and `onFail` is called once.
  end(true);
  expect([mockPages, onFail.mock.calls.length]).toEqual([before + 1, 1]);
});
