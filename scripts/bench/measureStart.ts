import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';

import { measureRuns, openPage, type PageSetup } from './openPage';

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
  const runs = await measureRuns(folder, RUNS, (browser, url) => openOnce(browser, url, setup));
  const { bodies } = runs.at(-1)!;
  const kilobytes = (sizes: number[]) => Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1024);
  return {
    milliseconds: Math.round(median(runs.map(({ milliseconds }) => milliseconds))),
    scriptKilobytes: kilobytes(bodies.map((body) => body.length)),
    gzippedKilobytes: kilobytes(bodies.map((body) => gzipSync(body).length)),
  };
}
