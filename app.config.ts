import type { ConfigContext, ExpoConfig } from 'expo/config';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

const STORE_KEYS = ['REACT_STORE_PROFILE_KEY', 'REACT_STORE_TELEMATICS_KEY'];

/** Settings of the build, from the environment. Development builds use .env.example for missing ones. */
function readSettings(projectRoot: string): Record<string, string> {
  const defaults = parseEnv(readFileSync(join(projectRoot, '.env.example'), 'utf8'));
  const isProduction = process.env.REACT_PROD_MODE === 'true';
  const settings = Object.fromEntries(
    Object.entries(defaults).map(([name, value]) => [
      name,
      process.env[name] ?? (isProduction ? '' : (value ?? '')),
    ]),
  );
  if (isProduction) {
    const [profileKey, telematicsKey] = STORE_KEYS.map((name) => {
      const key = settings[name];
      if (!key || key === defaults[name]) throw new Error(`A production build needs its own ${name}`);
      return key;
    });
    if (profileKey === telematicsKey) throw new Error(`${STORE_KEYS.join(' and ')} must differ`);
  }
  return settings;
}

/** Android App Links: the links that users share open in the app, not in the browser. */
function getShareLinkFilters(settings: Record<string, string>) {
  const { REACT_ONELINK_SUBDOMAIN: subdomain, REACT_ONELINK_HOST: host } = settings;
  const data = {
    scheme: 'https',
    host: `${subdomain}.${host}`,
    pathPrefix: `/${settings.REACT_ONELINK_TEMPLATE}`,
  };
  return subdomain && host
    ? [{ action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'], data }]
    : [];
}

const getConfig = (projectRoot: string, settings: Record<string, string>): ExpoConfig => ({
  name: 'A&L',
  slug: 'a-and-l',
  scheme: 'arvel',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  icon: './app/assets/images/app/icon.png',
  android: {
    package: 'app.aandl.owners',
    // A backup would restore the session after the app was uninstalled and installed again.
    allowBackup: false,
    // Only debug tools draw over other apps, and debug builds request this permission themselves.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    intentFilters: getShareLinkFilters(settings),
    // Settings of the push service. Without this file the app builds and runs, but receives no pushes.
    ...(existsSync(join(projectRoot, 'google-services.json')) && {
      googleServicesFile: './google-services.json',
    }),
    adaptiveIcon: {
      foregroundImage: './app/assets/images/app/adaptive-foreground.png',
      backgroundImage: './app/assets/images/app/adaptive-background.png',
      monochromeImage: './app/assets/images/app/adaptive-monochrome.png',
      backgroundColor: '#2676EE',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/images/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './app/assets/images/app/splash.png', imageWidth: 160, backgroundColor: '#12385A' },
    ],
    [
      'expo-notifications',
      { icon: './app/assets/images/app/notification.png', color: '#2676EE', defaultChannel: 'default' },
    ],
    // The system's camera app records the videos, with its own permission for the microphone.
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    // Required by the map package.
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    './scripts/android/manifestPlugin',
    './scripts/android/guardPlugin',
  ],
  extra: { settings },
});

export default ({ projectRoot }: ConfigContext) => getConfig(projectRoot, readSettings(projectRoot));
