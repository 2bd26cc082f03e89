const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Manifest entries that the Expo configuration has no options for. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);

    // The attribution SDK sets these too, and Gradle cannot merge the manifests unless ours replace them.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['tools:replace'] = 'android:allowBackup,android:dataExtractionRules';

    // The image picker searches for a camera app, but its own manifest query misspells this action.
    const recording = 'android.media.action.VIDEO_CAPTURE';
    if (!JSON.stringify(manifest.queries).includes(recording)) {
      manifest.queries.push({ intent: [{ action: [{ $: { 'android:name': recording } }] }] });
    }
    return mod;
  });
