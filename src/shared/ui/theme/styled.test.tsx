/*
 * Checks `styled` and `css` together, on a component whose rule mixes a fixed style with one that
 * a prop switches on and the theme colours.
 */
import {render, screen} from '@testing-library/react-native';
import {View} from 'react-native';
import {css, darkTheme, styled, ThemeProvider} from '.';

const lit = css(({theme}) => ({backgroundColor: theme.palette.layer.primary}));
const Lamp = styled(View)<{isOn: boolean}>(({isOn}) => [{height: 8, width: 8}, isOn && lit]);

test('a style follows the theme and the props, and the caller’s own lies on top', () => {
  const draw = (isOn: boolean) => (
    <ThemeProvider theme={darkTheme}>
      <Lamp testID="lamp" isOn={isOn} style={{width: 4}} />
    </ThemeProvider>
  );
  render(draw(false));
  // The rule says width 8 and the caller says 4; the caller's style comes last in the array, so 4
  // wins while height stays 8.
  expect(screen.getByTestId('lamp')).toHaveStyle({height: 8, width: 4, backgroundColor: undefined});
  screen.rerender(draw(true));
  expect(screen.getByTestId('lamp')).toHaveStyle({height: 8, backgroundColor: '#1A1A1A'});
});
