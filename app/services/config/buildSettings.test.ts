/*
 * Checks which settings a build gets from its environment variables, and when configuring it must
 * fail. Each test hands its variables to `build`, which runs `configure` on them and reads the
 * settings from `extra`. The example file is parsed once and serves as the reference for setting
 * names and sandbox values.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

import { getBuildSettings } from '@sandbox/settings';

import { buildConfig } from './buildConfig';
import configure from '../../../app.config';

const example = parseEnv(readFileSync('.env.example', 'utf8'));
const environment = process.env;

/** Returns the settings of a build with these environment variables. */
function build(variables: Record<string, string>) {
  process.env = { NODE_ENV: 'test', ...variables };
  try {
    return configure({ projectRoot: process.cwd() } as Parameters<typeof configure>[0]).extra?.settings;
  } finally {
    // Restored even if `configure` throws, as the production cases below expect, so that later
    // tests do not run with a replaced environment.
    process.env = environment;
  }
}

test('the example file contains every setting, with values for the sandbox', () => {
  expect(Object.keys(example).sort()).toEqual(Object.keys(buildConfig).sort());
  expect(example).toMatchObject(getBuildSettings('http://127.0.0.1:8090'));
  expect(build({ REACT_BRAND: 'lunaro' })).toEqual({ ...example, REACT_BRAND: 'lunaro' });
});

const own = { REACT_PROD_MODE: 'true', REACT_STORE_PROFILE_KEY: 'a', REACT_STORE_TELEMATICS_KEY: 'b' };

// Each change is laid over `own`, so the last case ends up with 'a' for both stores.
test.each([
  ['no key', { REACT_STORE_PROFILE_KEY: '' }],
  ['the key of the example', { REACT_STORE_TELEMATICS_KEY: example.REACT_STORE_TELEMATICS_KEY ?? '' }],
  ['one key for both stores', { REACT_STORE_TELEMATICS_KEY: 'a' }],
])('a production build with %s fails', (_, change) => {
  expect(() => build({ ...own, ...change })).toThrow('REACT_STORE_');
});

test('a production build uses no values of the example file', () => {
  expect(build(own)).toMatchObject({ ...own, REACT_API_URL: '', REACT_SIT_API_URL: '' });
});
