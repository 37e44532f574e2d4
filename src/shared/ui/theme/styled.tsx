import {type ComponentProps, type ComponentType, createContext, type ReactNode, useContext} from 'react';
import type {StyleProp} from 'react-native';
import {lightTheme, type Theme} from './theme';

const ThemeContext = createContext(lightTheme);

export const ThemeProvider = ({theme, children}: {theme: Theme; children?: ReactNode}) => (
  <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
);

export const useTheme = () => useContext(ThemeContext);

type Styleable = {style?: StyleProp<never>};
type StyleOf<Props> = Props extends {style?: StyleProp<infer Style>} ? Style : never;
type Rule<Props, Extra> =
  StyleOf<Props> | ((props: Props & Extra & {theme: Theme}) => StyleProp<StyleOf<Props>>);

type StyleRule = (props: object) => StyleProp<never>;

/**
 * A component with a style of its own. The style may be a function of the component's props and the theme;
 * a style given by the caller lies on top. `presets` fill props that the caller leaves out.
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
        const own = typeof rule === 'function' ? (rule as StyleRule)({...all, theme}) : rule;
        return <Inner {...all} style={[own, (all as Styleable).style] as StyleProp<never>} />;
      };
      Styled.displayName = `styled(${Component.displayName ?? Component.name})`;
      return Styled;
    };
