import type {World} from '../../home/world';
import {createAnimations} from './animations';
import {playBluetooth} from './bluetooth';
import {readBundle} from './bundle';
import {createNativeModules, type Unplayed} from './native-modules';
import {playNetwork} from './network';
import {createRealm} from './realm';
import {playStorage} from './storage';
import {playSystem, type Question} from './system';
import {createTimers} from './timers';
import {createViews} from './views';

/** Tells the app something that it hasn't asked for. */
export type Emit = (event: string, value?: unknown) => void;

type Callable = {emit: Emit};

/** The message begins with what has happened, and goes on with all components around it. */
const TOLD_LINES = 8;

/**
 * An Android phone without Android. The app's bundle runs as on a phone; what React Native and the libraries do in C++ and
 * Java is played here, in front of a home, and no more of it than the journeys meet.
 *
 * A journey that fails names the native methods that it asked for and that nobody plays. What one should answer is a line in
 * `system.ts`; what no library declares is undefined on phones, too, and the app's fault.
 *
 * An update of React Native, or of a library, may change what its JavaScript asks for. Where to look then:
 *
 * - the globals below: `ReactCommon/react/runtime/ReactInstance.cpp`
 * - `views.ts`: `ReactCommon/react/renderer/uimanager/UIManagerBinding.cpp`
 * - `animations.ts`: `Common/cpp/worklets` of react-native-worklets, there `JSIWorkletsModuleProxy.cpp`, `Serializable.cpp`
 *   and `WorkletRuntimeDecorator.cpp`
 * - `bluetooth.ts`, `storage.ts`, `network.ts`: the Java or Kotlin of the module that is named there
 */
export const startPhone = (world: World, homeUrl: string) => {
  const app = createRealm('app');
  const complaints: string[] = [];
  const unplayed: Unplayed = new Map();
  const questions: Question[] = [];
  const timers = createTimers();
  const now = () => performance.now();
  const complain = (text: string) => void complaints.push(text);

  const callable = new Map<string, () => Callable>();
  // The native side has threads of its own: what it tells comes later.
  const emit: Emit = (event, value) =>
    timers.later(() => callable.get('RCTDeviceEventEmitter')?.().emit(event, app.give(value)));

  const views = createViews(app, timers.later);
  const animations = createAnimations(app, now, timers.later);
  const bluetooth = playBluetooth(world, emit);
  const modules = createNativeModules(app, complain, unplayed, {
    ...bluetooth.modules,
    ...playNetwork(homeUrl, emit),
    ...playStorage(),
    ...playSystem(questions),
    NativeDOMCxx: views.sizes,
    NativeMicrotasksCxx: {queueMicrotask},
    NativePerformanceCxx: {now, timeOrigin: () => performance.timeOrigin},
    WorkletsModule: {installTurboModule: animations.installWorklets},
    ReanimatedModule: {installTurboModule: animations.installReanimated},
    ExceptionsManager: {
      reportException: ({message}: Error) => complain(message.split('\n').slice(0, TOLD_LINES).join('\n')),
    },
  });

  Object.assign(app.global, {
    ...timers.global,
    ...modules,
    nativeFabricUIManager: views.manager,
    nativePerformanceNow: now,
    nativeLoggingHook: () => undefined, // errors come by the manager of exceptions, too
    HermesInternal: app.give({hasPromise: () => true}),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => Callable) => callable.set(name, make),
    RN$LegacyInterop_UIManager_getConstants: () => app.give({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => app.give({}),
  });

  return {
    views,
    complaints,
    unplayed,
    questions,
    emit,
    openApp: () => {
      readBundle().runInContext(app.context);
      const root = app.give({rootTag: 1, initialProps: {}, fabric: true});
      app.global.RN$AppRegistry.runApplication('main', root, 1);
    },
    switchOff: () => {
      timers.stop();
      bluetooth.stop();
    },
  };
};

export type Phone = ReturnType<typeof startPhone>;
