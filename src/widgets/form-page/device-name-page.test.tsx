/*
 * Checks through the rendered page which device names are refused, with what message, and which
 * are handed on. Both tests render the page with draw, change the text with type and press the
 * submit button, then look at the messages or at the calls of the returned mock.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {DeviceNamePage, type DeviceNamePageProps} from './device-name-page';

/**
 * The defaults make the starting name a taken one: "Чайник" differs from "Чайник " by a space at
 * the end. Props given by a test override them; an onSubmit among them would leave the returned
 * mock uncalled.
 */
const draw = (props: Partial<DeviceNamePageProps> = {}) => {
  const onSubmit = jest.fn();
  render(
    <ThemeProvider theme={lightTheme}>
      <DeviceNamePage
        deviceName="Чайник"
        existedDeviceNames={['Чайник ', 'Печь']}
        submitTitle="Дальше"
        onSubmit={onSubmit}
        {...props}
      />
    </ThemeProvider>,
  );
  return onSubmit;
};

/**
 * The pattern matches an empty value too, so the field is found whatever it holds. It has to be
 * the one field on the page, since getBy throws on several matches.
 */
const type = (name: string) => fireEvent.changeText(screen.getByDisplayValue(/.*/), name);

// The first press brings the first message; from then on the form checks again at each change, so
// the next messages come without a press. " пеЧЬ" counts as "Печь", which shows that outer spaces
// and case are ignored in the comparison, though " Печь 2" arrives with its space.
test('a name that is empty, blank or taken says so under the field; any other is handed on as typed', async () => {
  const onSubmit = draw();
  fireEvent.press(screen.getByText('Дальше'));
  await screen.findByText('Устройство с таким именем уже есть');
  type('');
  await screen.findByText('Имя устройства не может быть пустым');
  type('   ');
  await screen.findByText('Имя не может состоять только из пробелов');
  type(' пеЧЬ');
  await screen.findByText('Устройство с таким именем уже есть');
  type(' Печь 2');
  fireEvent.press(screen.getByText('Дальше'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(' Печь 2'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

// No names are taken here, so what holds back the first two presses is needsChange. The second
// press comes after the starting name was typed again: equal text counts as unchanged.
test('where the name has to change, the one that the field starts with can not be sent', async () => {
  const onSubmit = draw({needsChange: true, existedDeviceNames: []});
  fireEvent.press(screen.getByText('Дальше'));
  type('Чайник 2');
  type('Чайник');
  fireEvent.press(screen.getByText('Дальше'));
  type('Чайник 3');
  fireEvent.press(screen.getByText('Дальше'));
  // Comparing the whole list of calls also proves that the earlier presses sent nothing.
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([['Чайник 3']]));
});
