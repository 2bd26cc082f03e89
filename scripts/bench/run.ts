import { startSandbox } from '@sandbox/server';

import { findChromium } from '../chromium.mjs';
import { expoEnvironment, run } from '../steps.mjs';
import { buildBareApp } from './buildBareApp';
import { measureScrolling } from './measureScrolling';
import { measureStart, type StartFigures } from './measureStart';

const APP_FOLDER = '.cache/bench/app';

/** The time that the start-up cover stays on purpose once everything is there. */
const PRESCRIBED_WAIT = 500;

/** A guest who has seen the onboarding and does not want it again lands on the first tab. */
const guest = { 'general:isOnboarded': 'true', 'general:isOnboardedIgnored': 'true' };

async function buildApp(): Promise<string> {
  const build = ['expo', 'export', '--platform', 'web', '--output-dir', APP_FOLDER];
  const { code, output } = await run('npx', build, { env: expoEnvironment });
  if (code !== 0) throw new Error(`The app could not be built:\n${output}`);
  return APP_FOLDER;
}

const print = (name: string, { milliseconds, scriptKilobytes, gzippedKilobytes }: StartFigures) =>
  console.log(
    `${name.padEnd(28)} ${String(milliseconds).padStart(6)} ms   ${String(scriptKilobytes).padStart(5)} KB of scripts (${gzippedKilobytes} KB gzipped)`,
  );

async function main(): Promise<void> {
  process.env.CHROMIUM_PATH = await findChromium();
  const bareFolder = await buildBareApp();
  const appFolder = await buildApp();

  const sandbox = await startSandbox({ port: 0, quiet: true });
  try {
    console.log('Opening the page to the first usable tab; CPU slowed four times, median of seven runs');
    const bare = await measureStart(bareFolder);
    print('bare app of the same stack', bare);
    const setup = { settings: sandbox.settings, store: guest };
    const app = await measureStart(appFolder, setup);
    print('A&L', app);
    const ratio = (app.milliseconds - PRESCRIBED_WAIT) / bare.milliseconds;
    console.log(`${ratio.toFixed(2)} times the bare app, without the prescribed ${PRESCRIBED_WAIT} ms`);

    console.log('Scrolling through 1,000 cards; CPU slowed four times, median of three runs');
    const { frames, longFrames, longest, gaps } = await measureScrolling(appFolder, setup);
    console.log(`${longFrames.toFixed(1)} % of ${frames} frames over 32 ms, the longest ${longest} ms`);
    console.log(`${gaps.toFixed(1)} % of the time a card was missing`);
  } finally {
    await sandbox.close();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
