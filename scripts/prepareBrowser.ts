import { findChromium } from './chromium.mjs';
import { expoEnvironment, run } from './steps.mjs';

const FOLDER = 'dist/web';

/** Finds or installs Chromium, and creates a new browser build unless `APP_BUILD` is set. */
export async function prepareBrowser(): Promise<void> {
  process.env.CHROMIUM_PATH = await findChromium();
  if (process.env.APP_BUILD) return;
  const build = ['expo', 'export', '--platform', 'web', '--output-dir', FOLDER];
  const { code, output } = await run('npx', build, { env: expoEnvironment });
  if (code !== 0) throw new Error(`The app could not be built:\n${output}`);
  process.env.APP_BUILD = FOLDER;
}
