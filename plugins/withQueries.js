const { withAndroidManifest } = require('expo/config-plugins');

/** The dialler, the stores, mail, and the app in which students add their consultant. */
const QUERIES = ['tel', 'market', 'mailto', 'weixin'].map((scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
}));

/** Android hides other apps from one that doesn't say that it looks for them: links to them would do nothing. */
module.exports = (config) =>
  withAndroidManifest(config, (native) => {
    const { manifest } = native.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    queries.intent = [...(queries.intent ?? []), ...QUERIES];
    return native;
  });
