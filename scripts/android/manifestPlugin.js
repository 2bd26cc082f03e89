const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Manifest entries that the Expo configuration has no options for. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);

    // Backup: the attribution SDK sets these attributes too, and Gradle cannot merge the manifests unless
    // ours replace them.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['tools:replace'] = 'android:allowBackup,android:dataExtractionRules';

    // Video recording: the image picker checks whether a camera app exists, but its own manifest query
    // misspells this action.
    const recording = 'android.media.action.VIDEO_CAPTURE';
    if (!JSON.stringify(manifest.queries).includes(recording)) {
      manifest.queries.push({ intent: [{ action: [{ $: { 'android:name': recording } }] }] });
    }
    return mod;
  });
