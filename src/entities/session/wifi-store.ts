import {createQueue} from '@/shared/lib/queue';
import {createRecordStore, thisSession} from '@/shared/lib/store';
import {keyValue} from '@/shared/platform/key-value';
import {secureStorage} from '@/shared/platform/secure-storage';

const NAME_KEY = 'wiFiStore';
const PASSWORD_SERVICE = 'WIFI_PASSWORD';

type WiFi = {ssid: string | null; password: string | null};

/** The home network last entered. The phone keeps its name in the settings and its password among the secrets. */
export const {
  $store: $wiFiStore,
  update: updateWiFiStore,
  reset: resetWiFiStore,
} = createRecordStore<WiFi>({ssid: null, password: null}, {session: true});

/** Both are read before either is written: a write of the name alone would delete the password. */
export const restoreWiFi = async () => {
  const session = thisSession();
  const password = await secureStorage.get(PASSWORD_SERVICE);
  const isUntouched = $wiFiStore.getState() === $wiFiStore.defaultState && !session.isOver();
  if (isUntouched) updateWiFiStore({ssid: keyValue.get(NAME_KEY), password});
  $wiFiStore.updates.watch(keep);
  if (!isUntouched) keep($wiFiStore.getState());
};

const inTurn = createQueue();

function keep({ssid, password}: WiFi) {
  if (ssid === null) keyValue.remove(NAME_KEY);
  else keyValue.set(NAME_KEY, ssid);
  inTurn(() =>
    password === null
      ? secureStorage.remove(PASSWORD_SERVICE)
      : secureStorage.set(PASSWORD_SERVICE, 'wifi', password),
  ).catch(() => undefined); // not kept: the user types it again next time
}
