// What the native projects take from the settings of the build; the rest stands in app.json.
const serviceDomain = process.env.EXPO_PUBLIC_WEB_DOMAIN;

// Links of the service that open the app. Its other pages, such as the terms and the prices, stay with the browser.
const paths = ['/content/', '/course/', '/main/search', '/welcome/partners/signin', '/auth/partner/connect'];

module.exports = ({ config }) => ({
  ...config,
  updates: {
    ...config.updates,
    // Set for releases only: the address that newer scripts are fetched from.
    url: process.env.UPDATES_URL,
  },
  ios: { ...config.ios, associatedDomains: [`applinks:${serviceDomain}`] },
  android: {
    ...config.android,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: paths.map((pathPrefix) => ({ scheme: 'https', host: serviceDomain, pathPrefix })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
});
