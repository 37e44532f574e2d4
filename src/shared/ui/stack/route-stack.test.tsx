import {NavigationContainer} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {useMove} from '@/shared/routes';
import {lightTheme, ThemeProvider} from '@/shared/ui/theme';
import {RouteStack} from '.';

type Own = {page: {deviceId?: string; preset?: string}};

const Page = ({deviceId, preset = 'none'}: Own['page']) => {
  const {to, back} = useMove<Own>();
  return (
    <>
      <Text>{`${deviceId} with ${preset}`}</Text>
      <Text onPress={() => to('page', {deviceId: 'oven'})}>open the oven</Text>
      <Text onPress={() => to('page', {preset: 'bread'})}>take the preset</Text>
      <Text onPress={back}>go back</Text>
    </>
  );
};

test("a device's page opens over another device's, and is gone back to by its own name", async () => {
  render(
    <NavigationContainer>
      <ThemeProvider theme={lightTheme}>
        <RouteStack routes={{page: {screen: Page}}} params={{deviceId: 'kettle'}} />
      </ThemeProvider>
    </NavigationContainer>,
  );
  await screen.findByText('kettle with none');
  fireEvent.press(screen.getByText('open the oven'));
  fireEvent.press(screen.getAllByText('go back').at(-1) as never);
  expect(screen.getByText('kettle with none')).toBeTruthy();
  fireEvent.press(screen.getByText('take the preset'));
  expect(screen.getAllByText(/with/)).toHaveLength(1);
  expect(screen.getByText('kettle with bread')).toBeTruthy();
});
