/*
 * Stands in for the native side of the worklets and Reanimated libraries, with a second realm as
 * the animation thread. Whatever crosses over becomes a reference, an empty object whose parcel is
 * kept here and makes the value in the realm that asks. Each realm has a proxy that makes and
 * opens references on its behalf. Worklets run in the thread, either at once or by way of later,
 * and calls back into the app go through later too. The worklets have to be installed before a
 * worklet is run.
 */
import {readFileSync} from 'node:fs';
import {createRealm, type Realm} from './realm';

/** How a value is made in the realm that asks for it. */
type Parcel = (realm: Realm) => unknown;

/** What stands for a parcel in JavaScript: an object that holds nothing. */
type Reference = object;
type References = Record<string, Reference>;

type Act = (...values: unknown[]) => unknown;
type Later = (act: () => void, ms?: number) => void;

const FRAME_MS = 16;

/**
 * The animation thread, where worklets run: a realm of its own. Functions go there as text and values as copies, so that one
 * which calls what it may not fails here as it would on a phone.
 */
export const createAnimations = (app: Realm, now: () => number, later: Later) => {
  const thread = createRealm('animation thread');
  // Finds a parcel by the identity of its reference. The keys are weak, so a parcel can go once no
  // realm holds a reference to it.
  const parcels = new WeakMap<Reference, Parcel>();
  /** What both sides may read and change. */
  const shared = new Map<Parcel, Reference>();

  // Makes a new reference at each call, owned by the given realm. Several references may lead to
  // the same parcel, which is how both sides mean the same thing.
  const wrap = (realm: Realm, parcel: Parcel) => {
    const reference = realm.give({__serializableRef: true}) as Reference;
    parcels.set(reference, parcel);
    return reference;
  };
  const parcelOf = (reference?: Reference) => {
    const parcel = reference ? parcels.get(reference) : () => undefined; // a list may have gaps
    if (!parcel) throw new Error('The animation thread was handed something that is no reference');
    return parcel;
  };
  const unwrap = (reference: Reference | undefined, realm: Realm) => parcelOf(reference)(realm);
  // Makes the worklet in the thread and calls it without arguments. What it returns is taken for a
  // reference, which synchronous callers open in their own realm.
  const run = (worklet: Reference) => (unwrap(worklet, thread) as Act)() as Reference;

  const list =
    (items: Reference[]): Parcel =>
    realm =>
      realm.global.Array.from(items, (item: Reference) => unwrap(item, realm));
  // The entries are listed when the parcel is made, the values only when a realm asks, each time
  // as a new object of that realm.
  const object = (references: References): Parcel => {
    const parts = Object.entries(references);
    return realm => {
      const made = new realm.global.Object();
      for (const [key, part] of parts) made[key] = unwrap(part, realm);
      return made;
    };
  };
  // Makes the parts first and leaves it to the unpacker of the asking realm to build the value
  // from them, so that realm must have one by then.
  const unpacked = (references: References): Parcel => {
    const parts = object(references);
    return realm => realm.global.__valueUnpacker(parts(realm));
  };

  /** `__workletsModuleProxy`: what makes references, and has worklets run. */
  const proxyOf = (own: Realm) => {
    const value = (plain?: unknown) => wrap(own, () => plain);
    // A kept value is made once for each realm and stays the same object there; any other is
    // copied anew at each opening.
    const kept = (parcel: Parcel, isKept?: boolean) => wrap(own, isKept ? once(parcel) : parcel);
    return {
      createSerializableString: value,
      createSerializableNumber: value,
      createSerializableBoolean: value,
      createSerializableUndefined: value,
      // Called without a value, so null is given here; otherwise undefined would arrive.
      createSerializableNull: () => value(null),
      createSerializableArray: (items: Reference[], isKept?: boolean) => kept(list(items), isKept),
      createSerializableObject: (parts: References, isKept?: boolean) => kept(object(parts), isKept),
      createSerializableWorklet: (parts: References, isKept?: boolean) => kept(unpacked(parts), isKept),
      createSerializableInitializer: (parts: References) => kept(unpacked(parts), true),
      createSerializableSet: (items: Reference[]) =>
        wrap(own, realm => new realm.global.Set(list(items)(realm))),
      // The other side can only have it called.
      createSerializableFunction: (act: Act) => {
        // At home the function comes back as itself. Elsewhere the unpacker gets a reference to
        // this same parcel, so a function that is sent over and back is the original again.
        const parcel: Parcel = realm =>
          realm === own ? act : realm.global.__valueUnpacker(wrap(realm, parcel), 'RemoteFunction', act.name);
        return wrap(own, parcel);
      },
      // An animated value lives on the animation thread; the app has an image of it.
      createShareable: (
        host: number,
        first: Reference,
        _isNow: boolean,
        there: Reference,
        here: Reference,
      ) => {
        // Made when first opened, and just once, since it is always asked for with the thread.
        const original = once(() =>
          thread.global.__shareableHostUnpacker(unwrap(first, thread), unwrap(there, thread)),
        );
        const parcel: Parcel = realm =>
          realm === thread
            ? original(thread)
            : realm.global.__shareableGuestUnpacker(host, wrap(realm, parcel), unwrap(here, realm));
        return wrap(own, parcel);
      },
      createSynchronizable: (first: Reference) => {
        const parcel: Parcel = realm => realm.global.__synchronizableUnpacker(wrap(realm, parcel));
        // Kept by parcel and not by reference, as each side has a reference of its own: what one
        // sets, the other reads.
        shared.set(parcel, first);
        return wrap(own, parcel);
      },
      synchronizableGetBlocking: (reference: Reference) => unwrap(shared.get(parcelOf(reference)), own),
      synchronizableSetBlocking: (reference: Reference, next: Reference) =>
        void shared.set(parcelOf(reference), next),
      scheduleOnUI: (worklet: Reference) => later(() => run(worklet)),
      runOnUISync: (worklet: Reference) => unwrap(run(worklet), own),
      // The number is ignored, because there is just one thread here.
      runOnRuntimeSyncWithId: (_thread: number, worklet: Reference) => unwrap(run(worklet), own),
      getStaticFeatureFlag: flagsOf('react-native-worklets'),
      getUIRuntimeHolder: () => own.give({}),
      getUISchedulerHolder: () => own.give({}),
    };
  };

  return {
    installWorklets: () => {
      const proxy = proxyOf(thread);
      // The thread makes references with the same functions as its proxy, so what it sends can be
      // opened in the app.
      Object.assign(thread.global, {
        global: thread.global,
        _WORKLET: true,
        __RUNTIME_KIND: 2,
        __DEV__: false,
        __workletsModuleProxy: proxy,
        _createSerializable: proxy.createSerializableObject,
        _createSerializableArray: proxy.createSerializableArray,
        _createSerializableString: proxy.createSerializableString,
        _createSerializableNumber: proxy.createSerializableNumber,
        _createSerializableBoolean: proxy.createSerializableBoolean,
        _createSerializableUndefined: proxy.createSerializableUndefined,
        _createSerializableNull: proxy.createSerializableNull,
        // Function and values are opened in the app only when their turn comes; without values the
        // function is called with no arguments.
        _scheduleRemoteFunctionOnJS: (act: Reference, values?: Reference) =>
          later(() => (unwrap(act, app) as Act)(...(values ? (unwrap(values, app) as unknown[]) : []))),
        performance: thread.give({now}),
        requestAnimationFrame: (act: (at: number) => void) => later(() => act(now()), FRAME_MS),
      });
      // The scripts run after the globals are set and before the app gets its proxy, so no worklet
      // of the app can arrive ahead of the unpackers.
      for (const script of unpackers()) thread.run(script);
      app.global.__workletsModuleProxy = proxyOf(app);
      return true;
    },
    installReanimated: () => {
      const nothing = () => undefined; // nothing is drawn here
      Object.assign(thread.global, {_updateProps: nothing, _getAnimationTimestamp: now});
      const known = {
        getStaticFeatureFlag: flagsOf('react-native-reanimated'),
        getSettledUpdates: () => app.give([]),
      };
      // Any name not known here yields a function that does nothing, so the library can call the
      // rest of its native module.
      app.global.__reanimatedModuleProxy = new Proxy(known, {
        get: (_, name) => known[name as keyof typeof known] ?? nothing,
      });
      return true;
    },
  };
};

/** One value a realm, however often it is asked for. */
function once(parcel: Parcel): Parcel {
  const made = new Map<Realm, unknown>();
  return realm => {
    // Asks whether the realm is there and not for its value, so that a made undefined is
    // remembered too.
    if (!made.has(realm)) made.set(realm, parcel(realm));
    return made.get(realm);
  };
}

/** The scripts that the library's C++ runs in the thread before anything else. */
function unpackers() {
  // Relative to the working directory, so the tests have to be started from the folder that holds
  // node_modules.
  const folder = 'node_modules/react-native-worklets/Common/cpp/worklets/Resources';
  const names = ['Value', 'Synchronizable', 'ShareableHost', 'ShareableGuest', 'CustomSerializable'];
  return names.map(name => {
    const text = readFileSync(`${folder}/${name}Unpacker.cpp`, 'utf8');
    // A script may be split over several raw strings in the C++ text; the short match ends at each
    // closing mark, and the pieces are joined in order.
    return [...text.matchAll(/R"DELIMITER__\(([\s\S]*?)\)DELIMITER__"/g)].map(([, part]) => part).join('');
  });
}

/**
 * Reads the file once for each call; a flag that it does not list comes out as undefined.
 */
function flagsOf(library: string) {
  const flags = JSON.parse(readFileSync(`node_modules/${library}/src/featureFlags/staticFlags.json`, 'utf8'));
  return (name: string) => flags[name];
}
