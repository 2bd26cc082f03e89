const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
} = require('expo/config-plugins');
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const RULES = 'data_extraction_rules';

const places = ['root', 'file', 'database', 'sharedpref'];
const nothing = [...places, ...places.map((place) => `device_${place}`), 'external']
  .map((place) => `    <exclude domain="${place}" />\n`)
  .join('');

/** Without it a transfer to another phone takes the sign-in along: since Android 12 that is no backup any more. */
const withoutTransfer = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(
        join(folder, `${RULES}.xml`),
        `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}  </cloud-backup>
  <device-transfer>
${nothing}  </device-transfer>
</data-extraction-rules>
`,
      );
      return mod;
    },
  ]);

const withGuardedApplication = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:dataExtractionRules'] = `@xml/${RULES}`;
    // Up to Android 10 another app could name ours here, and lay a sign-in of its own over our screens.
    application.$['android:taskAffinity'] = '';
    return mod;
  });

/** The list of recent apps would show the last screen to whoever holds the locked app. The user's own screenshots stay. */
const withoutRecentScreen = (config) =>
  withMainActivity(config, (mod) => {
    const start = 'super.onCreate(null)\n';
    const hiding = '    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)\n';
    const { contents } = mod.modResults;
    if (!contents.includes(start)) throw new Error('The main activity has changed: renew this plugin.');
    if (!contents.includes(hiding)) mod.modResults.contents = contents.replace(start, start + hiding);
    return mod;
  });

/** Keeps what the app shows and holds from other apps, other phones and onlookers. */
module.exports = (config) => withoutRecentScreen(withGuardedApplication(withoutTransfer(config)));
