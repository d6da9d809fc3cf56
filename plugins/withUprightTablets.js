const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 16 large screens turn and stretch an app whatever it says, unless it says this. */
const PROPERTY = {
  'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
  'android:value': 'true',
};

module.exports = (config) =>
  withAndroidManifest(config, (native) => {
    const [application] = native.modResults.manifest.application;
    application.property = [...(application.property ?? []), { $: PROPERTY }];
    return native;
  });
