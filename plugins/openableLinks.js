// Android: other apps that this one asks about before it opens them, by the scheme of their links.
const { withAndroidManifest } = require('expo/config-plugins');

module.exports = function withOpenableLinks(config, { schemes }) {
  return withAndroidManifest(config, modified => {
    const { manifest } = modified.modResults;
    const intents = schemes.map(scheme => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const [queries = {}] = manifest.queries ?? [];
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intents] }];
    return modified;
  });
};
