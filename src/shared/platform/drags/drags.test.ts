// Checks that a reported speed of 900 counts only if the pointer last moved less than 100 ms ago.
test.each([
  ['that has just moved keeps its speed', 20, 900],
  ['that has rested has none', 200, 0],
])('in a browser, a finger %s', (_, restMs, speed) => {
  const page = new EventTarget();
  Object.assign(globalThis, {document: page});
  // The module adds its listener while it loads, so the page must be there before.
  jest.isolateModules(() => {
    const {drags} = require('./index.web');
    const movement = Object.defineProperty(new Event('pointermove'), 'timeStamp', {
      value: performance.now() - restMs,
    });
    page.dispatchEvent(movement);
    expect(drags.releaseSpeed(900)).toBe(speed);
  });
  Object.assign(globalThis, {document: undefined});
});
