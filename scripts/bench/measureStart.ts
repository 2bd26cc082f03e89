import { gzipSync } from 'node:zlib';

import { measureRuns, median, type SlowPhone } from './slowPhone';
import { fillStores, type PhoneOptions } from '../../e2e/support/phone';

const RUNS = 7;

/** With these settings the app opens the first tab and not the onboarding. */
const guest = { 'general:isOnboarded': true, 'general:isOnboardedIgnored': true };

export type StartFigures = {
  milliseconds: number;
  runKilobytes: number;
  scriptKilobytes: number;
  gzippedKilobytes: number;
};

export interface Start extends PhoneOptions {
  /** Wait until this element is rendered too. */
  contentTestId?: string;
}

/** Runs in the page: returns the time when the first tab is rendered and not covered. */
function findUsableTab(contentTestId?: string) {
  if (contentTestId && !document.querySelector(`[data-testid="${contentTestId}"]`)) return undefined;
  const tab = document.querySelector('[data-testid="TAB_NEWS"]');
  const box = tab?.getBoundingClientRect();
  const top = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
  return tab && top && tab.contains(top) ? performance.now() : undefined;
}

async function timeStart({ page, appUrl }: SlowPhone, { contentTestId }: Start): Promise<number> {
  await fillStores(page, guest);
  await page.goto(appUrl, { waitUntil: 'commit' });
  const time = await page.waitForFunction(findUsableTab, contentTestId, { polling: 'raf', timeout: 60_000 });
  return (await time.jsonValue())!;
}

const kilobytes = (sizes: number[]) => Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1024);

/** Size of the code that a start loads, and of the part that runs. Only that part takes time on a phone. */
async function measureCode(phone: SlowPhone, start: Start) {
  await phone.page.coverage.startJSCoverage();
  await timeStart(phone, start);
  const scripts = (await phone.page.coverage.stopJSCoverage()).filter(({ url }) => url.endsWith('.js'));

  const runModules = scripts.flatMap(({ source = '', functions }) =>
    functions
      .map(({ ranges }) => ranges[0]!)
      // Metro defines each module by a call `__d(function …)`, which runs when the module is first used.
      .filter(({ count, startOffset }) => count > 0 && source.endsWith('__d(', startOffset)),
  );
  const sources = scripts.map(({ source = '' }) => Buffer.from(source));
  return {
    runKilobytes: kilobytes(runModules.map(({ startOffset, endOffset }) => endOffset - startOffset)),
    scriptKilobytes: kilobytes(sources.map((source) => source.length)),
    gzippedKilobytes: kilobytes(sources.map((source) => gzipSync(source).length)),
  };
}

/** Median time from opening the page until the first tab can be tapped, and the size of the code. */
export async function measureStart(start: Start = {}): Promise<StartFigures> {
  const times = await measureRuns(RUNS, (phone) => timeStart(phone, start), start);
  // A separate run, because coverage makes the code slower.
  const [sizes] = await measureRuns(1, (phone) => measureCode(phone, start), start);
  return { milliseconds: Math.round(median(times, (time) => time)), ...sizes! };
}
