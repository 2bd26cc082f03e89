// npm run picture: combines screenshots of six screens into the picture at the top of the README.
import type { Browser } from 'playwright-core';

import { listStops } from './listStops';
import { type Round, walk } from './walk';
import { prepareBrowser } from '../../scripts/prepareBrowser';
import { launchBrowser } from '../support/phone';

const PATH = 'screens.jpg';
const SCREEN_WIDTH = 240;
const GAP = 14;

const SCREENS = [
  ['news', 'News', 'light'],
  ['garage', 'Garage', 'dark'],
  ['zelto', 'ZeltoTelematicsRemoteControl', 'light'],
  ['zavoz', 'ZavozTelematicsRemoteControl', 'dark'],
  ['shop', 'ProductsList', 'light'],
  ['community', 'Community', 'dark'],
] as const;

async function photograph(browser: Browser, [feature, route, theme]: (typeof SCREENS)[number]) {
  // Russian, because the seeded content is Russian.
  const round: Round = { name: theme, language: 'ru', theme, brand: 'arvel' };
  // Takes the first stop of the route and ignores its variants. With `isOneScreen`, the pictures
  // keep the height of one screen instead of growing with the content.
  const stops = [{ ...listStops(feature, [route])[0]!, isOneScreen: true }];
  let image = '';
  await walk(
    browser,
    { round, stops },
    {
      hasPictures: true,
      report: ({ picture, problems }) => {
        // A single problem is enough to refuse the picture. The message has the route first, then
        // one problem per line.
        if (!picture || problems.length > 0) throw new Error([route, ...problems].join('\n'));
        // The picture arrives through this callback, so `image` is filled only after `walk` has
        // visited the stop.
        image = picture.image.toString('base64');
      },
    },
  );
  return `<img width="${SCREEN_WIDTH}" style="border-radius:18px" src="data:image/png;base64,${image}">`;
}

async function main(): Promise<void> {
  await prepareBrowser();
  const browser = await launchBrowser();
  try {
    const screens: string[] = [];
    // One screen after another, so the order of `SCREENS` is also the order from left to right.
    for (const screen of SCREENS) screens.push(await photograph(browser, screen));

    // Counts a gap per screen plus one for the outer edge: 6 × (240 + 14) + 14 = 1538.
    const width = SCREENS.length * (SCREEN_WIDTH + GAP) + GAP;
    const page = await browser.newPage({ viewport: { width, height: width } });
    await page.setContent(`
      <body style="margin:0">
        <main style="display:flex;gap:${GAP}px;padding:${GAP}px;background:#8a93a3">${screens.join('')}</main>
      </body>`);
    // Captures only the `main` element, so the height of the viewport does not show. Playwright
    // derives JPEG from the extension of `PATH`, and `quality` is not supported for PNG.
    await page.locator('main').screenshot({ path: PATH, quality: 85 });
  } finally {
    await browser.close();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
