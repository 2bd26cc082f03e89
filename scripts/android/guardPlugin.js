const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
} = require('expo/config-plugins');
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const RULES = 'data_extraction_rules';

const storages = ['root', 'file', 'database', 'sharedpref'];
const excludedStorages = [...storages, ...storages.map((storage) => `device_${storage}`), 'external']
  .map((storage) => `    <exclude domain="${storage}" />\n`)
  .join('');

/**
 * Phone transfer: excludes all data, because the sign-in must not move to another phone. Since Android 12
 * `allowBackup` does not cover transfers.
 */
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
${excludedStorages}  </cloud-backup>
  <device-transfer>
${excludedStorages}  </device-transfer>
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
    // Task hijacking: up to Android 10 another app could show a fake sign-in over our screens.
    application.$['android:taskAffinity'] = '';
    return mod;
  });

/**
 * Recent apps: hides the preview of the last screen, which could be seen while the app is locked. The user
 * can still take screenshots.
 */
const withoutRecentScreen = (config) =>
  withMainActivity(config, (mod) => {
    const start = 'super.onCreate(null)\n';
    const hiding = '    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)\n';
    const { contents } = mod.modResults;
    if (!contents.includes(start))
      throw new Error('MainActivity has changed: update scripts/android/guardPlugin.js.');
    if (!contents.includes(hiding)) mod.modResults.contents = contents.replace(start, start + hiding);
    return mod;
  });

module.exports = (config) => withoutRecentScreen(withGuardedApplication(withoutTransfer(config)));
