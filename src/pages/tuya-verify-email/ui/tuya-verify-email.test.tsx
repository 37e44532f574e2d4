import {fireEvent, render, screen} from '@testing-library/react-native';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {TuyaVerifyEmail} from './tuya-verify-email';

const page = (defaultEmail: string) => (
  <ThemeProvider theme={lightTheme}>
    <TuyaVerifyEmail defaultEmail={defaultEmail} isLoading={false} onSubmit={() => {}} />
  </ThemeProvider>
);

test('the address of the profile takes the place of what was typed before it came', () => {
  const {rerender} = render(page(''));
  fireEvent.changeText(screen.getByPlaceholderText('E-mail'), 'new@');
  rerender(page('anna@example.com'));
  expect(screen.getByPlaceholderText('E-mail').props.value).toBe('anna@example.com');
});
