import {type ComponentProps, type ComponentType, createContext, type ReactNode, useContext} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {lightTheme, type Theme} from './theme';

const ThemeContext = createContext(lightTheme);

export const ThemeProvider = ({theme, children}: {theme: Theme; children?: ReactNode}) => (
  <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
);

export const useTheme = () => useContext(ThemeContext);

type Styleable = {style?: StyleProp<never>};
type StyleOf<Props> = Props extends {style?: StyleProp<infer Style>} ? Style : never;
type Fragment<Props, Style> =
  | StyleProp<Style>
  | ((props: Props & {theme: Theme}) => Fragment<Props, Style>)
  | readonly Fragment<Props, Style>[];
type Rule<Props, Extra> = Fragment<Props & Extra, StyleOf<Props>>;

/**
 * A component with a style of its own. The style may be a function of the component's props and the theme;
 * a style given by the caller lies on top. `presets` fill props that the caller leaves out. Like `css`, for callers of their
 * own: the app's components say their styles in place.
 *
 *     const Title = styled(Typography, {variant: 'h1'})(({theme}) => ({color: theme.palette.text.link}));
 */
export const styled =
  // biome-ignore lint/suspicious/noExplicitAny: each component says by itself which props it takes
    <C extends ComponentType<any>>(Component: C, presets?: Partial<ComponentProps<C>>) =>
    <Extra extends object = object>(rule: Rule<ComponentProps<C>, Extra>) => {
      type Props = ComponentProps<C> & Extra;
      const Inner = Component as ComponentType<Styleable>;
      // biome-ignore lint/correctness/noComponentHookFactories: made once, when the module loads
      const Styled = (props: Props) => {
        const theme = useTheme();
        const all = {...presets, ...props} as Props;
        const own = resolve(rule, {...all, theme});
        return <Inner {...all} style={[own, (all as Styleable).style] as StyleProp<never>} />;
      };
      Styled.displayName = `styled(${Component.displayName ?? Component.name})`;
      return Styled;
    };

/**
 * A piece of such a style, kept apart to be chosen by a condition.
 *
 *     const lit = css(({theme}) => ({backgroundColor: theme.palette.layer.primary}));
 *     const Lamp = styled(View)<{isOn: boolean}>(({isOn}) => [{height: 8}, isOn && lit]);
 */
export const css = <Style extends object = ViewStyle, Props extends object = object>(
  fragment: Fragment<Props, Style>,
) => fragment;

function resolve(fragment: unknown, props: object): unknown {
  if (typeof fragment === 'function') return resolve(fragment(props), props);
  return Array.isArray(fragment) ? fragment.map(part => resolve(part, props)) : fragment;
}
