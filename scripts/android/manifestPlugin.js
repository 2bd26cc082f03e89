const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** What the app's manifest needs and the app configuration has no words for. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);

    // The attribution SDK has its own say on backups in its manifest; Gradle refuses to merge the two unless ours wins.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['tools:replace'] = 'android:allowBackup,android:dataExtractionRules';

    // The picker looks for a camera app before it records, and misspells this action in its own query.
    const recording = 'android.media.action.VIDEO_CAPTURE';
    if (!JSON.stringify(manifest.queries).includes(recording)) {
      manifest.queries.push({ intent: [{ action: [{ $: { 'android:name': recording } }] }] });
    }
    return mod;
  });
