import {render} from '@testing-library/react-native';
import {BackHandler, DeviceEventEmitter} from 'react-native';
import type {WebViewProps as NativeProps} from 'react-native-webview';
import {WebView} from '.';

const mockGoBack = jest.fn();
let mockProps: NativeProps;

jest.mock('react-native-webview', () => ({
  WebView: (props: NativeProps & {ref: React.RefObject<unknown>}) => {
    mockProps = props;
    require('react').useImperativeHandle(props.ref, () => ({goBack: mockGoBack}));
    return null;
  },
}));

const press = (url: string) => mockProps.onShouldStartLoadWithRequest?.({url} as never);

test('a link to another app leaves the page as it is', () => {
  const onLink = jest.fn();
  render(<WebView source={{uri: 'https://a.ru'}} onLink={onLink} />);
  expect(['https://a.ru/b', 'mailto:help@a.ru', 'unknown:'].map(press)).toEqual([true, false, false]);
  expect(onLink.mock.calls).toEqual([[{link: 'mailto:help@a.ru'}]]);
});

test('"back" leaves the page only from where it began, and another that lies over it at once', () => {
  const leave = jest.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', leave);
  const {rerender} = render(<WebView source={{uri: 'https://a.ru'}} />);
  const back = () => DeviceEventEmitter.emit('hardwareBackPress');
  mockProps.onNavigationStateChange?.({canGoBack: true} as never);
  back();
  expect([mockGoBack.mock.calls.length, leave.mock.calls.length]).toEqual([1, 0]);
  rerender(<WebView source={{uri: 'https://a.ru'}} isCovered />);
  back();
  expect([mockGoBack.mock.calls.length, leave.mock.calls.length]).toEqual([1, 1]);
  rerender(<WebView source={{uri: 'https://a.ru'}} />);
  mockProps.onNavigationStateChange?.({canGoBack: false} as never);
  back();
  expect([mockGoBack.mock.calls.length, leave.mock.calls.length]).toEqual([1, 2]);
});
