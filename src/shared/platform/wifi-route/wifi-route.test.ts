/**
 * Checks that takers are counted: of two, the first to leave does not reach the native side, the
 * second does.
 */
const mockNative = {take: jest.fn(), leave: jest.fn()};
jest.mock('expo', () => ({requireOptionalNativeModule: () => mockNative}));

test('an attempt that ends late leaves the Wi-Fi to the one that has begun', () => {
  // Required here because the module asks for its native part as it loads, when `mockNative` must
  // already exist.
  const {wifiRoute} = require('.');
  wifiRoute.take();
  wifiRoute.take();
  expect(mockNative.take).toHaveBeenCalledTimes(2);
  wifiRoute.leave();
  expect(mockNative.leave).not.toHaveBeenCalled();
  wifiRoute.leave();
  expect(mockNative.leave).toHaveBeenCalledTimes(1);
});
