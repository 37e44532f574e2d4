/*
 * Opens the smart home link from the config, and hands openStore a table of Marusia's store
 * addresses, where TestFlight and Other share the App Store one.
 */
import {config} from '@/shared/config';
import {openLink, openStore} from '@/shared/lib/links';

const {appStore, playStore, ruStore} = config.voiceAssistants.marusia;

const MARUSIA_STORE_URLS = {
  'com.android.vending': playStore,
  'ru.vk.store': ruStore,
  AppStore: appStore,
  TestFlight: appStore,
  Other: appStore,
};

export const openSmartHome = () => openLink({link: config.voiceAssistants.smartHome});

export const openMarusia = () => void openStore(MARUSIA_STORE_URLS);
