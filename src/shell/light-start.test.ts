jest.mock('@/shared/ui/organisms', () => {
  throw new Error('Every picker and dial is loaded at start');
});
jest.mock('date-fns/format', () => {
  throw new Error('The calendar is loaded at start');
});

test('the app starts without what only its later pages need', () => {
  expect(require('.')).toBeDefined();
});
