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
  /** Where the browser finds the home; the page's own address unless named. */
  home: process.env.EXPO_PUBLIC_HOME_URL ?? globalThis.location?.origin,
};

/** The address of a deployment. In the browser the home serves for those that are not named. */
export const cloudAddress = (environment: keyof typeof config.cloud) => {
  const address = config.cloud[environment] ?? config.home;
  if (address) return address;
  throw new Error(
    `EXPO_PUBLIC_CLOUD_URL_${environment.toUpperCase()} is not set: the app was built without the address of its cloud.`,
  );
};
