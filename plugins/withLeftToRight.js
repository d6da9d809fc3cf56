const { withAndroidManifest } = require('expo/config-plugins');

/** The app counts from the left. A phone in Uyghur or Arabic would mirror half of it. */
module.exports = (config) =>
  withAndroidManifest(config, (native) => {
    const [application] = native.modResults.manifest.application;
    application.$['android:supportsRtl'] = 'false';
    return native;
  });
