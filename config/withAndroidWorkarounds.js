const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

const insert = require('./insert');

const takeNewIntents = `  override fun onNewIntent(intent: android.content.Intent) {
    // A link or notification that comes while the script starts is found by it here.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
const forgetOldIntent = `    // Whoever comes back to an app that the system has ended follows no link or notification anew.
    val fromHistory = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || intent.flags and fromHistory != 0) intent = android.content.Intent()`;
const stayBehind = `      // Where a notification or a link has opened the app, Android would end the activity: people would have to wait for a
      // new one when they come back.
      if (moveTaskToBack(false)) return`;
const requests = `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder(this)
      // Where a network offers IPv6 and leads nowhere by it, OkHttp tries one address of the service after the other: it must
      // get to those that work before the app gives the request up.
      .connectTimeout(8, java.util.concurrent.TimeUnit.SECONDS)
      // A connection may die without a word, as in a tunnel. OkHttp goes on using it until an answer is late, which must
      // come before the app itself gives the request up.
      .readTimeout(25, java.util.concurrent.TimeUnit.SECONDS)
      // When the line breaks, OkHttp sends again what may have arrived: a comment would stand there twice.
      .addInterceptor { chain ->
        val request = chain.request()
        val body = request.body
        if (body == null || request.method != "POST") return@addInterceptor chain.proceed(request)
        val once = object : okhttp3.RequestBody() {
          override fun contentType() = body.contentType()
          override fun contentLength() = body.contentLength()
          override fun isOneShot() = true
          override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
        }
        chain.proceed(request.newBuilder().post(once).build())
      }.build()
    }`;

module.exports = (config) => {
  withMainActivity(config, (android) => {
    insert(android.modResults, 'old-intent', /super\.onCreate\(null\)/, 0, forgetOldIntent);
    insert(android.modResults, 'new-intents', /override fun onCreate\(/, 0, takeNewIntents);
    insert(android.modResults, 'stay-behind', /override fun invokeDefaultOnBackPressed\(/, 1, stayBehind);
    return android;
  });
  withMainApplication(config, (android) => {
    insert(android.modResults, 'send-once', /super\.onCreate\(\)/, 1, requests);
    return android;
  });
  withAndroidManifest(config, (android) => {
    // For a change that isn't listed here the system makes the activity anew: people stand on the first screen, and no
    // picker opens any more. A keyboard or a mouse that comes or goes, also by Bluetooth, changes the "navigation".
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    activity['android:configChanges'] +=
      '|fontScale|density|locale|layoutDirection|navigation|touchscreen|colorMode|fontWeightAdjustment';
    return android;
  });
  withGradleProperties(config, (android) => {
    // With what Expo gives it, the build of a release runs out of memory.
    const memory = android.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    memory.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    return android;
  });
  return withAndroidStyles(config, (android) => {
    // Texts are measured by the width of their letters, but would be broken into lines by that of their ink.
    android.modResults = AndroidConfig.Styles.assignStylesValue(android.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
    });
    return android;
  });
};
