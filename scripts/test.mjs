// All checks before a release.
import { readdirSync } from 'node:fs';

import { findChromium } from './chromium.mjs';
import { expoEnvironment, finish, jestCount, nodeTestCount, staticSteps, step } from './steps.mjs';

/**
 * A failed export does not throw: `step` turns it into one failure in the totals, and the later
 * steps still run.
 */
const exportForBrowser = () =>
  step('browser build', 'npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], {
    env: expoEnvironment,
  });

// The test runner of Node 20 accepts no glob patterns.
const journeys = readdirSync('e2e', { recursive: true })
  .filter((name) => name.endsWith('.journey.ts'))
  .map((name) => `e2e/${name}`);

/**
 * Turns a line such as "12 passed, 1 failed" into { passed: 12, failed: 1 }. Without such a line
 * the result is undefined, and `step` counts the whole run as one.
 */
const tourCount = (output) => {
  const [, passed, failed] = output.match(/^(\d+) passed, (\d+) failed$/m) ?? [];
  // `passed` is still text here, so "0" is truthy and a run with no passes keeps its counts.
  return passed && { passed: Number(passed), failed: Number(failed) };
};

const chromium = await findChromium();
const results = await Promise.all([...staticSteps(), exportForBrowser()]);
results.push(
  ...(await Promise.all([
    step('unit and component tests', 'npx', ['jest'], { count: jestCount }),
    step(
      'Android project and production bundle',
      'node',
      ['--import', 'tsx', '--test', '--test-reporter=spec', 'scripts/android/release.check.ts'],
      { count: nodeTestCount },
    ),
  ])),
);
// The awaits in this argument list run one after another. The last two steps read `dist/web`, so
// the export must have ended before.
results.push(
  await step(
    'journeys in the browser',
    'node',
    ['--import', 'tsx', '--test', '--test-concurrency=3', '--test-reporter=spec', ...journeys],
    { count: nodeTestCount, env: { CHROMIUM_PATH: chromium } },
  ),
  await step('tour of all screens', 'npx', ['tsx', 'e2e/tour/run.ts'], {
    count: tourCount,
    env: { CHROMIUM_PATH: chromium, APP_BUILD: 'dist/web' },
  }),
  await step('malformed responses', 'npx', ['tsx', 'e2e/tour/damageRun.ts', '--tries=1', '--most=60'], {
    count: tourCount,
    env: { CHROMIUM_PATH: chromium, APP_BUILD: 'dist/web' },
  }),
);
finish(results);
