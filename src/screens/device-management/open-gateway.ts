import {config} from '@/shared/config';
import {openLink, openStore} from '@/shared/lib/links';

const GATEWAY_DEEPLINK = 'corvane-gateway://';

const {playStore, ruStore} = config.gatewayStores;

/** It exists for Android alone. */
const GATEWAY_STORE_URLS = {
  'com.android.vending': playStore,
  'ru.vk.store': ruStore,
  AppStore: playStore,
  TestFlight: playStore,
  Other: playStore,
};

/** The maker's app that makes a phone a gateway; its page in the store where there is none. */
export const openGateway = () =>
  openLink({link: GATEWAY_DEEPLINK, fallback: () => void openStore(GATEWAY_STORE_URLS)});
