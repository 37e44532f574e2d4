import {type ComponentType, useEffect, useReducer, useState} from 'react';
import {StandIn} from './stand-in';

type Load<Props> = () => Promise<ComponentType<Props>>;

/**
 * A screen, or a part of one, by its name in a module that loads when it is first drawn. `Meanwhile` stands in its place
 * until then; a screen that has none stays empty, unless the module can't be had. With `lazy` and `Suspense` nothing would
 * show for 300 ms, though the module is there much sooner.
 */
export const lazyScreen = <Name extends string, Props extends object>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  Meanwhile?: ComponentType<Props>,
) => {
  let loaded: ComponentType<Props> | undefined;
  const loadScreen = async () => {
    loaded = (await load())[name];
    return loaded;
  };
  return (props: Props) => (
    <LazyScreen loaded={loaded} load={loadScreen} Meanwhile={Meanwhile} props={props} />
  );
};

type LazyProps<Props> = {
  loaded?: ComponentType<Props>;
  load: Load<Props>;
  Meanwhile?: ComponentType<Props>;
  props: Props;
};

const LazyScreen = <Props extends object>({loaded, load, Meanwhile, props}: LazyProps<Props>) => {
  const [Screen, show] = useState(() => loaded);
  const [failures, fail] = useReducer(countFailure, 0);
  useEffect(() => {
    if (Screen) return;
    const begin = () => void load().then(screen => show(() => screen), fail);
    const beginning = setTimeout(begin, failures && RETRY_MS);
    return () => clearTimeout(beginning);
  }, [Screen, failures, load]);
  if (Screen) return <Screen {...props} />;
  if (Meanwhile) return <Meanwhile {...props} />;
  return failures > 0 && <StandIn title="Страница не загрузилась" subtitle="Проверьте подключение" />;
};

const RETRY_MS = 1000;

// A phone has the module. A browser fetches it, from a server that may be out of reach for a while.
const countFailure = (failures: number, error: unknown) => {
  if (!(error instanceof Error && error.name === 'AsyncRequireError')) throw error;
  return failures + 1;
};
