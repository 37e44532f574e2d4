import {renderHook} from '@testing-library/react-native';
import {drags} from './index.web';

test.each([
  ['that has just moved keeps its speed', 20, 900],
  ['that has rested has none', 200, 0],
])('in a browser, a finger %s', (_, restMs, speed) => {
  const page = new EventTarget();
  Object.assign(globalThis, {document: page});
  const {result} = renderHook(() => drags.useReleaseSpeed());
  const movement = Object.defineProperty(new Event('pointermove'), 'timeStamp', {
    value: performance.now() - restMs,
  });
  page.dispatchEvent(movement);
  expect(result.current(900)).toBe(speed);
  Object.assign(globalThis, {document: undefined});
});
