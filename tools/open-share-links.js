// A link to a shared device opens the app: Android asks for its host when the app is built.
module.exports = config => {
  const host = process.env.EXPO_PUBLIC_SHARE_LINK_HOST;
  if (!host) return config;
  const filter = {
    action: 'VIEW',
    autoVerify: true,
    data: [{scheme: 'https', host}],
    category: ['BROWSABLE', 'DEFAULT'],
  };
  const {intentFilters = []} = config.android ?? {};
  return {...config, android: {...config.android, intentFilters: [...intentFilters, filter]}};
};
