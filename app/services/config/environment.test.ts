/*
 * Checks how build settings and a stored variant together decide the addresses and whether the
 * environment can be switched. The addresses are fixed while the environment module loads, so
 * `start` fills the mocked settings, stores the variant and only then loads a fresh copy of the
 * module.
 */
import type * as Storage from '@/services/storage/storage';

import type * as Environment from './environment';

const mockSettings: Record<string, string> = {};
jest.mock('@/platform/buildConfig', () => ({ readBuildSetting: (name: string) => mockSettings[name] ?? '' }));

const own = { REACT_API_URL: 'own', REACT_WS_URL: 'own-ws', REACT_ZAV_SDK_ENV: '1', REACT_H5_URL: 'own-h5' };
const test4 = {
  REACT_SIT_API_URL: 'sit',
  REACT_SIT_WS_URL: 'sit-ws',
  REACT_SIT_ZAV_SDK_ENV: '2',
  REACT_SIT_H5_URL: 'sit-h5',
};

/** Starts the app with these settings and a stored `variant`. */
function start(settings: Record<string, string>, variant?: string) {
  // Emptied in place, because the mock above reads this same object. A name left out reads as an
  // empty string.
  Object.keys(mockSettings).forEach((name) => delete mockSettings[name]);
  Object.assign(mockSettings, settings);
  let environment!: typeof Environment;
  // Storage and environment are loaded in one isolated registry, so the environment module sees
  // the variant stored just before it.
  jest.isolateModules(() => {
    const { storage } = require('@/services/storage/storage') as typeof Storage;
    if (variant) storage.persist.set('env_variant', variant);
    environment = require('./environment') as typeof Environment;
  });
  return environment;
}

// In the last case one empty address makes the whole test environment unavailable, so the stored
// 'sit' is ignored.
test.each([
  ['nothing stored', { ...own, ...test4 }, undefined, 'own', true],
  ['the test environment stored', { ...own, ...test4 }, 'sit', 'sit', true],
  ['an unknown value stored', { ...own, ...test4 }, 'staging', 'own', true],
  ['a production build', { ...own, ...test4, REACT_PROD_MODE: 'true' }, 'sit', 'own', false],
  ['one test setting missing', { ...own, ...test4, REACT_SIT_WS_URL: '' }, 'sit', 'own', false],
])('%s', (_, settings, variant, address, isSwitchAvailable) => {
  const environment = start(settings, variant);
  expect(environment.API_URL).toBe(address);
  expect(environment.H5_URL).toBe(`${address}-h5`);
  expect(environment.IS_ENV_SWITCH_AVAILABLE).toBe(isSwitchAvailable);
});

test('a new variant changes the addresses only at the next start', () => {
  const environment = start({ ...own, ...test4 });
  environment.setEnvVariant(environment.EnvVariantEnum.SIT);
  expect(environment.getEnvVariant()).toBe('sit');
  expect(environment.API_URL).toBe('own');
});
