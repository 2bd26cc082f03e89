import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { test } from 'node:test';

import { type Journey, launchBrowser, openPhone, type PhoneOptions } from './phone';
import { watchSecrets } from './secrets';

export type { Journey };

type Steps = (journey: Journey) => Promise<void>;

/** The app asks for the community profile of guests too, and is refused. */
export const communityProfileOfGuest = /status of 401.*\/community\/v3\/profile/;

/** So does the garage tab, for the client record and the telematics vehicles. */
export const garageOfGuest = /status of 401.*\/(garage\/v1\/ClientInfo|zelto\/vehicle)/;

/** A car's details ask for its Zavoz unit, and the service refuses when it has none. */
export const carWithoutUnit = /status of 404.*\/security-objects\/by-vin\//;

export const resultsFolder = 'e2e/.results';

/**
 * Takes the steps through the built app at phone size, with a sandbox of their own. Any uncaught or console
 * error fails them, and so does a secret where others could read it. A script calls this by itself; a failure
 * leaves a picture called `name`.
 */
export async function withApp(run: Steps, options: PhoneOptions & { name?: string } = {}): Promise<void> {
  const browser = await launchBrowser();
  try {
    const phone = await openPhone(browser, options);
    try {
      const listLeaks = await watchSecrets(phone);
      await run(phone);
      assert.deepEqual(phone.takeErrors(), [], 'the page reported errors');
      assert.deepEqual(await listLeaks(), [], 'secrets have leaked');
    } catch (error) {
      mkdirSync(resultsFolder, { recursive: true });
      const path = `${resultsFolder}/${(options.name ?? 'script').replace(/\W+/g, '-')}.png`;
      await phone.page.screenshot({ path }).catch(() => undefined);
      phone.takeErrors().forEach((text) => console.error(text));
      throw error;
    } finally {
      await phone.close();
    }
  } finally {
    await browser.close();
  }
}

/** Ends a journey that hangs. On a busy machine a sound one takes several times as long as on an idle one. */
const TIME_LIMIT = 240_000;

/** One journey through the app, as a test. */
export function journey(name: string, run: Steps, options: PhoneOptions & { timeout?: number } = {}) {
  test(name, { timeout: options.timeout ?? TIME_LIMIT }, () => withApp(run, { ...options, name }));
}
