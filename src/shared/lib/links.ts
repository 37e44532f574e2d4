import {alert} from '@/shared/platform/alert';
import {deviceInfo} from '@/shared/platform/device';
import {links} from '@/shared/platform/links';
import {getPropString} from './props';
import {Snack} from './snack';

type Opening = {
  link: string;
  /** Of the alert that tells that nothing opens the address. */
  title?: string;
  message?: string;
  /** Called in place of the alert. */
  fallback?: () => void;
};

/** Hands the address to the system, and does not wait for it. */
export const openLink = ({link, title, message, fallback}: Opening) => {
  const tell = () =>
    alert(title || 'Не удалось автоматически перейти по ссылке', message, [{text: 'Ок', style: 'cancel'}], {
      isCancelable: true,
    });
  links.open(link).catch(fallback ?? tell);
};

/** Whether an address from outside may be opened: a message can't have the phone do anything but show a web page. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Shows a web page without leaving the app; where the phone can't, its browser does. */
export const openInAppBrowser = ({url, onError}: {url: string; onError?: (error: unknown) => void}) =>
  void links.openInApp(url).catch(error => onError?.(error));

/** The address of the app in each store that it may come from; "Other" serves for the rest. */
type StoreAddresses = Record<string, string>;

/** Opens the page in the store that the app was installed from. */
export const openStore = async (stores: StoreAddresses | undefined) => {
  const installer = await deviceInfo.installer().catch(() => 'Other');
  const address = [installer, 'Other'].map(store => getPropString(stores, store)).find(Boolean);
  if (address) openLink({link: address, fallback: tellNoStore});
  else tellNoStore();
};

export const openWiFiSettings = () => links.openWiFiSettings();

const tellNoStore = () =>
  Snack.error({message: 'Не удалось открыть магазин приложений. Пожалуйста, откройте его вручную.'});
