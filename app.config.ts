import type { ConfigContext, ExpoConfig } from 'expo/config';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

const STORE_KEYS = ['REACT_STORE_PROFILE_KEY', 'REACT_STORE_TELEMATICS_KEY'];

/** The texts that the build carries: from the environment, else (outside production) the sandbox's. */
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

export default ({ projectRoot }: ConfigContext): ExpoConfig => ({
  name: 'A&L',
  slug: 'a-and-l',
  scheme: 'arvel',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: './app/assets/images/app/icon.png',
  android: {
    package: 'app.aandl.owners',
    // The push service's own settings file; without it the app builds and runs, but receives no pushes.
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
    ['expo-camera', { recordAudioAndroid: false }],
    // The map package's minimum.
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
  ],
  extra: { settings: readSettings(projectRoot) },
});
