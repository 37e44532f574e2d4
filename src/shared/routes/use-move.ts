import {type NavigationProp, type ParamListBase, StackActions, useNavigation} from '@react-navigation/native';
import {useMemo} from 'react';
import type {Routes} from './routes';

type Params<P> = undefined extends P ? [params?: P] : [params: P];

export type Move<Known> = {
  /** Opens a route; one that is already in the stack is gone back to, never laid over itself. */
  to<Name extends keyof Known & string>(name: Name, ...params: Params<Known[Name]>): void;
  back(): void;
  canGoBack(): boolean;
  /** To the first screen of this stack. */
  toTop(): void;
  /** Opens a route of this stack right above the first: there is no way back to what lay between. */
  leaveFor<Name extends keyof Known & string>(name: Name, ...params: Params<Known[Name]>): void;
  /** Opens a route in the place of this screen, which has done its work: nobody comes back to it. */
  instead<Name extends keyof Known & string>(name: Name, ...params: Params<Known[Name]>): void;
  /** Opens a route in the place of this whole stack. */
  replaceStack<Name extends keyof Known & string>(name: Name, ...params: Params<Known[Name]>): void;
};

/** The one way to another screen. `Own` adds the routes of the area that asks. */
export const useMove = <Own extends object = object>(): Move<Routes & Own> => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useMemo(() => {
    const toTop = () => navigation.dispatch(StackActions.popToTop());
    const to: Move<Routes & Own>['to'] = (name, ...[params]) =>
      navigation.navigate<string>(name, withInner(params), {pop: true});
    return {
      to,
      back: () => navigation.canGoBack() && navigation.goBack(),
      canGoBack: () => navigation.canGoBack(),
      toTop,
      leaveFor: (...route) => {
        toTop();
        to(...route);
      },
      instead: (...route) => {
        navigation.dispatch(StackActions.pop());
        to(...route);
      },
      // No route of this stack: the one that this stack lies in takes it.
      replaceStack: (name, ...[params]) =>
        navigation.dispatch(StackActions.replace(name, params as object | undefined)),
    };
  }, [navigation]);
};

/** A stack that is open already goes back to its screen in the same way. */
const withInner = (params?: object) => (params && 'screen' in params ? {...params, pop: true} : params);
