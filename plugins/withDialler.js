const { withAndroidManifest } = require('expo/config-plugins');

const QUERY = {
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': 'tel' } }],
};

/** Android hides the dialler from apps that don't say that they look for one. */
module.exports = (config) =>
  withAndroidManifest(config, (native) => {
    const { manifest } = native.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    queries.intent = [...(queries.intent ?? []), QUERY];
    return native;
  });
