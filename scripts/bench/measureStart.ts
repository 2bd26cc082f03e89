import { gzipSync } from 'node:zlib';

import { measureRuns, median, type SlowPhone } from './slowPhone';
import { fillStores, type PhoneOptions } from '../../e2e/support/phone';

const RUNS = 7;

/** A guest who has seen the onboarding and does not want it again lands on the first tab. */
const guest = { 'general:isOnboarded': true, 'general:isOnboardedIgnored': true };

export type StartFigures = {
  milliseconds: number;
  runKilobytes: number;
  scriptKilobytes: number;
  gzippedKilobytes: number;
};

export interface Start extends PhoneOptions {
  /** Of content that must be drawn, too. */
  contentTestId?: string;
}

/** Runs in the page: when the first tab can really be pressed, that is drawn, and nothing lies over it. */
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

/** The code that a start loads, and of that the modules that it evaluates: a phone pays for these alone. */
async function weighStart(phone: SlowPhone, start: Start) {
  await phone.page.coverage.startJSCoverage();
  await timeStart(phone, start);
  const scripts = (await phone.page.coverage.stopJSCoverage()).filter(({ url }) => url.endsWith('.js'));

  const runModules = scripts.flatMap(({ source = '', functions }) =>
    functions
      .map(({ ranges }) => ranges[0]!)
      // The bundler defines each module by a call of `__d` with the function that evaluates it.
      .filter(({ count, startOffset }) => count > 0 && source.endsWith('__d(', startOffset)),
  );
  const sources = scripts.map(({ source = '' }) => Buffer.from(source));
  return {
    runKilobytes: kilobytes(runModules.map(({ startOffset, endOffset }) => endOffset - startOffset)),
    scriptKilobytes: kilobytes(sources.map((source) => source.length)),
    gzippedKilobytes: kilobytes(sources.map((source) => gzipSync(source).length)),
  };
}

/** Time from opening the page to the first usable tab, the median of several runs, and the code that it took. */
export async function measureStart(start: Start = {}): Promise<StartFigures> {
  const times = await measureRuns(RUNS, (phone) => timeStart(phone, start), start);
  // A run of its own, as counting slows the code.
  const [weights] = await measureRuns(1, (phone) => weighStart(phone, start), start);
  return { milliseconds: Math.round(median(times, (time) => time)), ...weights! };
}
