const { withAndroidManifest } = require('expo/config-plugins');

const QUERIES = ['tel', 'market'].map((scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
}));

/** Android hides the dialler and the stores from apps that don't say that they look for them. */
module.exports = (config) =>
  withAndroidManifest(config, (native) => {
    const { manifest } = native.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    queries.intent = [...(queries.intent ?? []), ...QUERIES];
    return native;
  });
