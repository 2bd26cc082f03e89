/*
 * Proves that the checks behind `withApp` notice secrets, by writing several on purpose and
 * expecting the journey to be rejected. `leak` puts them in the log, the storage, the console and
 * a crash report, and the test compares the kinds of findings in order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';

import { type Journey, withApp } from '../../support/journey';
import { startAt } from '../../support/startAt';

async function leak(app: Journey) {
  const { page, control } = app;
  await startAt(app, 'LoginByDealer');
  // The app logs this word at every start, so the typed password appears in the log.
  await page.getByTestId('PASSWORD_INPUT').fill('userLocale');
  await control('reports/crash', { message: `Refused ${SEEDED_ACCESS_CODE}` });
  await page.evaluate(() => {
    // The copy is removed at once but still has to be found, so the check cannot rest on what the
    // storage holds at the end. This single write yields two findings: the known refresh token,
    // and a token in general.
    localStorage.setItem('general:copy', localStorage.getItem('profile:refresh_token')!);
    localStorage.removeItem('general:copy');
    localStorage.setItem('persist:last', '"userLocale"');
    console.warn('Parked at 55.751244');
  });
}

test('a journey fails when a secret was logged, reported or stored in plain text', { timeout: 120_000 }, () =>
  assert.rejects(withApp(leak, { name: 'leak on purpose' }), ({ actual }: { actual: string[] }) => {
    // Compares just the part before the first ': ' of each finding, so details after it may vary.
    assert.deepEqual(
      actual.map((finding) => finding.split(': ')[0]),
      [
        'a typed password or code in the log',
        'profile:refresh_token in general:copy',
        'a token in general:copy',
        'a typed password or code in persist:last',
        'a position in the console',
        'the access code in a crash report',
      ],
    );
    // `assert.rejects` accepts a validation function only if it returns true.
    return true;
  }),
);
