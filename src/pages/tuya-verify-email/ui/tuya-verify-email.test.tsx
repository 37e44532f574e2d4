/*
 * Checks how the field treats an address that arrives late and one with a trailing blank.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {TuyaVerifyEmail} from './tuya-verify-email';

/**
 * Shared by the tests; only the last one submits, so its calls need no clearing in between.
 */
const onSubmit = jest.fn();

const page = (defaultEmail: string) => (
  <ThemeProvider theme={lightTheme}>
    <TuyaVerifyEmail defaultEmail={defaultEmail} isLoading={false} onSubmit={onSubmit} />
  </ThemeProvider>
);

test.each([
  ['fills the empty field', '', 'anna@example.com'],
  ['leaves the address alone that was typed by then', 'new@example.com', 'new@example.com'],
])('the address of the profile %s', (_, typed, shown) => {
  const {rerender} = render(page(''));
  // Runs for the second case only; the first leaves the field untouched.
  if (typed) fireEvent.changeText(screen.getByPlaceholderText('E-mail'), typed);
  rerender(page('anna@example.com'));
  expect(screen.getByPlaceholderText('E-mail').props.value).toBe(shown);
});

test('the blank that a keyboard leaves behind a suggested address is dropped', async () => {
  render(page(''));
  fireEvent.changeText(screen.getByPlaceholderText('E-mail'), 'anna@example.com ');
  fireEvent.press(screen.getByText('Далее'));
  // The call is waited for, since it need not have happened when the press returns.
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith({email: 'anna@example.com'}));
});
