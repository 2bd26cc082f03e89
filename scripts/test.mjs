// Everything that must hold before a change lands.
import { findChromium } from './chromium.mjs';
import { expoEnvironment, finish, jestCount, nodeTestCount, staticSteps, step } from './steps.mjs';

const exportApp = (platform) =>
  step(
    platform === 'web' ? 'browser build' : 'Android bundle',
    'npx',
    ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`],
    { env: expoEnvironment },
  );

const chromium = await findChromium();
const results = await Promise.all([...staticSteps(), exportApp('web')]);
results.push(
  ...(await Promise.all([
    step('unit and component tests', 'npx', ['jest'], { count: jestCount }),
    exportApp('android'),
  ])),
);
results.push(
  await step(
    'journeys in the browser',
    'node',
    ['--import', 'tsx', '--test', '--test-concurrency=4', '--test-reporter=spec', 'e2e/*.journey.ts'],
    { count: nodeTestCount, env: { CHROMIUM_PATH: chromium } },
  ),
);
finish(results);
