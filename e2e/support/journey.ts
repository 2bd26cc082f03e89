import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { test } from 'node:test';

import { withTimeout } from '@/platform/withTimeout';

import { type Journey, launchBrowser, openPhone, type PhoneOptions } from './phone';
import { watchSecrets } from './secrets';

export type { Journey };

type Steps = (journey: Journey) => Promise<void>;
type JourneyOptions = PhoneOptions & { timeout?: number };

/** 401: the app requests the community profile also for guests. */
export const communityProfileOfGuest = /status of 401.*\/community\/v3\/profile/;

/** 401: the garage tab requests the client record and the telematics vehicles also for guests. */
export const garageOfGuest = /status of 401.*\/(garage\/v1\/ClientInfo|zelto\/vehicle)/;

/** 404: the car details screen requests the Zavoz unit also for cars without one. */
export const carWithoutUnit = /status of 404.*\/security-objects\/by-vin\//;

export const resultsFolder = 'e2e/.results';

/** Long enough for a busy machine, where a journey takes several times as long as on an idle one. */
const TIME_LIMIT_MS = 240_000;

/** Chromium has blocked the page, so the failure says nothing about the app. */
class BlockedPageError extends Error {}

/**
 * Runs the steps in the built app at phone size, with a new sandbox. Fails on uncaught errors, console errors and
 * leaked secrets. After a failure, there is a screenshot called `name`. Scripts can call this without `journey`.
 */
export async function withApp(run: Steps, options: JourneyOptions & { name?: string } = {}): Promise<void> {
  const browser = await launchBrowser();
  try {
    const phone = await openPhone(browser, options);
    try {
      const listLeaks = await watchSecrets(phone);
      await withTimeout(run(phone), options.timeout ?? TIME_LIMIT_MS, 'the journey');
      assert.deepEqual(phone.takeErrors(), [], 'the page reported errors');
      assert.deepEqual(await listLeaks(), [], 'secrets have leaked');
    } catch (error) {
      if (await phone.isBlocked())
        throw new BlockedPageError('Chromium has blocked the page', { cause: error });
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

export function journey(name: string, run: Steps, options: JourneyOptions = {}) {
  test(name, async (context) => {
    const start = () => withApp(run, { ...options, name });
    await start().catch((failure: unknown) => {
      if (!(failure instanceof BlockedPageError)) throw failure;
      context.diagnostic(`${failure.message}, so the journey has started again in a new browser`);
      return start();
    });
  });
}
