import { gzipSync } from 'node:zlib';
import { chromium, type Browser } from 'playwright-core';

import { openPage, type PageSetup } from './openPage';
import { serveApp } from '../../e2e/support/serveApp';

const RUNS = 7;

export type StartFigures = { milliseconds: number; scriptKilobytes: number; gzippedKilobytes: number };

/**
 * When the first tab can really be pressed: drawn, and nothing lies over it. Runs in the page, which lacks the
 * helper that our runner puts around named functions; so there are none in here.
 */
function findUsableTab() {
  const tab = document.querySelector('[data-testid="TAB_NEWS"]');
  const box = tab?.getBoundingClientRect();
  const top = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
  return tab && top && tab.contains(top) ? performance.now() : undefined;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

async function openOnce(browser: Browser, url: string, setup: PageSetup) {
  const { context, page } = await openPage(browser, setup);
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(findUsableTab, undefined, { polling: 'raf', timeout: 60_000 });
  const milliseconds = (await time.jsonValue())!;
  const bodies = await Promise.all(scripts);
  await context.close();
  return { milliseconds, bodies };
}

/** Time from opening the page to the first usable tab and what was loaded for it; the median of several runs. */
export async function measureStart(folder: string, setup: PageSetup = {}): Promise<StartFigures> {
  const app = await serveApp(folder);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium' });
  try {
    const times: number[] = [];
    let bodies: Buffer[] = [];
    for (let index = 0; index < RUNS; index += 1) {
      const opened = await openOnce(browser, app.url, setup);
      times.push(opened.milliseconds);
      bodies = opened.bodies;
    }
    const kilobytes = (sizes: number[]) => Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1024);
    return {
      milliseconds: Math.round(median(times)),
      scriptKilobytes: kilobytes(bodies.map((body) => body.length)),
      gzippedKilobytes: kilobytes(bodies.map((body) => gzipSync(body).length)),
    };
  } finally {
    await browser.close();
    app.close();
  }
}
