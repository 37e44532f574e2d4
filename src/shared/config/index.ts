/**
 * What a build is told from outside, all in one place. The bundler puts the values in when it builds, so each name
 * stands here in full.
 */
export const config = {
  /** "EXTERNAL" hides the developer tools. */
  appVariant: process.env.EXPO_PUBLIC_APP_VARIANT ?? 'EXTERNAL',
  crashReportAddress: process.env.EXPO_PUBLIC_CRASH_REPORT_URL ?? '',
  cloud: {
    prod: process.env.EXPO_PUBLIC_CLOUD_URL_PROD,
    stage: process.env.EXPO_PUBLIC_CLOUD_URL_STAGE,
    test: process.env.EXPO_PUBLIC_CLOUD_URL_TEST,
    dev: process.env.EXPO_PUBLIC_CLOUD_URL_DEV,
  },
  /** The app's page in each store. */
  stores: {
    androidStore:
      process.env.EXPO_PUBLIC_ANDROID_STORE_URL ??
      'https://play.google.com/store/apps/details?id=com.corvane.hestral',
    appStore: process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/us/app/corvane/id0',
    ruStore:
      process.env.EXPO_PUBLIC_RU_STORE_URL ??
      'https://www.rustore.ru/catalog/app/com.corvane.hestral?utm_source=rustore_inner',
  },
  /** Of the links to shared devices, which open the app. */
  shareLinkHost: process.env.EXPO_PUBLIC_SHARE_LINK_HOST ?? 'link.corvane.example',
  /** Where to get the maker's app for a gateway phone. */
  gatewayStores: {
    playStore:
      process.env.EXPO_PUBLIC_GATEWAY_PLAY_STORE_URL ??
      'https://play.google.com/store/apps/details?id=com.corvane.gateway',
    ruStore:
      process.env.EXPO_PUBLIC_GATEWAY_RU_STORE_URL ??
      'https://www.rustore.ru/catalog/app/com.corvane.gateway',
  },
  voiceAssistants: {
    smartHome: process.env.EXPO_PUBLIC_SMART_HOME_URL ?? 'https://yandex.ru/quasar/iot',
    /** Its app in each store. */
    marusia: {
      playStore:
        process.env.EXPO_PUBLIC_MARUSIA_PLAY_STORE_URL ??
        'https://play.google.com/store/search?c=apps&q=Маруся',
      ruStore:
        process.env.EXPO_PUBLIC_MARUSIA_RU_STORE_URL ?? 'https://www.rustore.ru/catalog/search?query=Маруся',
      appStore:
        process.env.EXPO_PUBLIC_MARUSIA_APP_STORE_URL ?? 'https://apps.apple.com/ru/search?term=Маруся',
    },
  },
  /** The maker's site with the manuals. */
  manuals: process.env.EXPO_PUBLIC_MANUALS_URL,
  /** The maker's shop. */
  shop: process.env.EXPO_PUBLIC_SHOP_URL ?? 'https://shop.corvane.com/',
  /** The hosts on which the Wi-Fi appliances reach the cloud; the cloud's own unless named. */
  brokers: {
    prod: process.env.EXPO_PUBLIC_BROKER_HOST_PROD,
    stage: process.env.EXPO_PUBLIC_BROKER_HOST_STAGE,
    test: process.env.EXPO_PUBLIC_BROKER_HOST_TEST,
    dev: process.env.EXPO_PUBLIC_BROKER_HOST_DEV,
  },
  captcha: {
    /** Of the app's account with the captcha service. */
    siteKey: process.env.EXPO_PUBLIC_CAPTCHA_SITE_KEY ?? '',
    script: process.env.EXPO_PUBLIC_CAPTCHA_SCRIPT_URL,
  },
  privacyPolicy: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL,
  /** Answers in place of the cloud where the developer tool says so. */
  mockServer: process.env.EXPO_PUBLIC_MOCK_SERVER_URL,
  /** Where the browser finds the home; the page's own address unless named. */
  home: process.env.EXPO_PUBLIC_HOME_URL ?? globalThis.location?.origin,
};

/** In the browser the home serves for an address that is not named. On a phone each of them may be missing. */
const atHome = (path: string) => config.home && config.home + path;

type Deployment = keyof typeof config.cloud;

const findAddress = (environment: Deployment) => config.cloud[environment] ?? atHome('');

export const hasAddress = (environment: Deployment) => Boolean(findAddress(environment));

/** Every request asks for it: without the address, each fails by itself. */
export const cloudAddress = (environment: Deployment) => {
  const address = findAddress(environment);
  if (address) return address;
  throw new Error(`EXPO_PUBLIC_CLOUD_URL_${environment.toUpperCase()} was not set when the app was built.`);
};

export const brokerHost = (environment: keyof typeof config.brokers) =>
  config.brokers[environment] ?? cloudAddress(environment).replace(/^\w+:\/\/|[:/].*$/g, '');

/** The script that draws the captcha. */
export const CAPTCHA_SCRIPT_URL = config.captcha.script ?? atHome('/web/captcha.js');

export const AUTH_AGREEMENT_LINK = config.privacyPolicy ?? atHome('/web/policy');

export const GATEWAY_INSTRUCTION_LINK = `${config.manuals ?? atHome('/web')}/upload/Instructions_for_Gateway.pdf`;

export const MOCK_SERVER = config.mockServer ?? atHome('/mock') ?? 'http://localhost:3000';
