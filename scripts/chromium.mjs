/*
 * Finds a Chromium to run and installs one only when the search finds nothing. The search goes
 * from the cheapest source to the most expensive, and it is repeated after the installation,
 * because the new browser can be on the PATH or in Playwright's own folder.
 */
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { run } from './steps.mjs';

// The headless shell is preferred: it renders the same and starts faster.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

function onPath() {
  // Folders come before names: `chrome` in the first folder wins over `chromium-headless-shell` in
  // the second.
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      try {
        // Throws both when the file does not exist and when it may not be executed.
        accessSync(file, constants.X_OK);
        return file;
      } catch {
        // Try the next one.
      }
    }
  }
  return undefined;
}

/** The Chromium that `npx playwright-core install chromium` downloads. */
async function ownCopy() {
  // Imported only here, so that a browser found earlier does not need Playwright to be loaded.
  const { chromium } = await import('playwright-core');
  const file = chromium.executablePath();
  // Playwright names the path even if nothing was downloaded, so the file itself is checked.
  return file && existsSync(file) ? file : undefined;
}

async function install() {
  // `getuid` does not exist on Windows, where the comparison is then false and Playwright's copy
  // is installed.
  const isRootOnDebian = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (isRootOnDebian) {
    console.log('Chromium is missing: installing the Debian package');
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium-headless-shell'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  } else {
    console.log('Chromium is missing: installing the copy of Playwright');
    await run('npx', ['playwright-core', 'install', 'chromium']);
  }
}

/** Path of a Chromium: from CHROMIUM_PATH, from the PATH, or newly installed. */
export async function findChromium() {
  // CHROMIUM_PATH is returned as it is, without a check that the file exists.
  const find = async () => process.env.CHROMIUM_PATH || onPath() || (await ownCopy());
  const found = await find();
  if (found) return found;
  await install();
  const installed = await find();
  if (installed) return installed;
  throw new Error(
    'No Chromium found and none could be installed. Install Chromium or Chrome, or set CHROMIUM_PATH to its full path.',
  );
}
