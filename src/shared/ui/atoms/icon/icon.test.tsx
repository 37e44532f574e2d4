/*
 * Checks which colour reaches the drawing that Icon picks, by rendering it in a real theme and
 * reading the `color` prop of the icon component.
 */
import {render, screen} from '@testing-library/react-native';
import {IconCorvaneC, type IconName, IconStarOn} from '../../icons';
import {darkTheme, lightTheme, ThemeProvider} from '../../theme';
import {Icon, type IconProps} from './icon';

const colourOf = (props: IconProps, theme = lightTheme) => {
  // The props are spread after the name, so a case needs to give only what it is about.
  render(
    <ThemeProvider theme={theme}>
      <Icon name="IconStarOn" {...props} />
    </ThemeProvider>,
  );
  return screen.UNSAFE_getByType(IconStarOn).props.color;
};

// The last row holds because Icon sets `color` after spreading `svgProps`: even an undefined
// colour replaces the blue one.
test.each<[IconProps, string | undefined]>([
  [{}, lightTheme.palette.icon.primary],
  [{color: 'info'}, lightTheme.palette.icon.info],
  [{color: null}, undefined],
  [{color: 'info', strictColor: '#123456'}, '#123456'],
  [{svgProps: {color: 'blue'}, color: null}, undefined],
])('%j is drawn in %s', (props, colour) => expect(colourOf(props)).toBe(colour));

test('an icon follows the theme', () => {
  expect(colourOf({}, darkTheme)).toBe(darkTheme.palette.icon.primary);
});

// The cast gets a name past the type that the set does not hold.
test('the brand’s mark stands in for an unknown icon, in the colour asked for', () => {
  render(<Icon name={'IconOfTomorrow' as IconName} strictColor="#123456" />);
  expect(screen.UNSAFE_getByType(IconCorvaneC).props.color).toBe('#123456');
});
