// npm run damage -- [--tries=8] [--most=…] [--seed=…] [FEATURE [Route…]]
import { parseArgs } from 'node:util';

import { seedRandom } from './damages';
import { damageStops } from './damageStops';
import { listStops, type NamedStop } from './listStops';
import { tabs } from './Visitor';
import { planBatches, type Round } from './walk';
import { prepareBrowser } from '../../scripts/prepareBrowser';
import { launchBrowser } from '../support/phone';

const round: Round = { name: 'damaged', language: 'en', theme: 'light', brand: 'arvel', hasClock: true };
const PHONES_AT_ONCE = 6;

/** Only the first stop of each route, and none that needs its own start of the app or cannot be left. */
const isIncluded = (stop: NamedStop, _: number, stops: NamedStop[]) =>
  (stop.backButton !== 'none' || tabs.includes(stop.route)) &&
  !stop.prepare &&
  !stop.store &&
  !stop.isTransient &&
  stop === stops.find(({ route }) => route === stop.route);

/** The order depends only on the seed and the titles, so new routes do not change it. */
function pickStops(stops: NamedStop[], most: number, seed: string): NamedStop[] {
  // Ranks are drawn once per stop, before sorting, so that comparisons are consistent. A new title
  // gets its own rank and leaves the relative order of the others as it was, though it can push
  // one out of the first `most`.
  const ranks = new Map(stops.map((stop) => [stop, seedRandom(`${seed} ${stop.title}`)()]));
  return stops.toSorted((a, b) => ranks.get(a)! - ranks.get(b)!).slice(0, most);
}

async function main(): Promise<void> {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: {
      tries: { type: 'string', default: '8' },
      most: { type: 'string', default: 'Infinity' },
      seed: { type: 'string', default: 'A&L' },
    },
  });
  const [feature, ...routes] = positionals;
  const stops = listStops(feature, routes).filter(isIncluded);
  // The default 'Infinity' becomes the number Infinity, with which slice keeps all stops.
  const batches = planBatches(round, pickStops(stops, Number(values.most), values.seed));
  const counts = { passed: 0, failed: 0 };
  const report = (title: string, problem?: string) => {
    counts[problem ? 'failed' : 'passed'] += 1;
    if (problem) console.log(`✗ ${title}\n    ${problem.replaceAll('\n', '\n    ')}`);
  };

  await prepareBrowser();
  const browser = await launchBrowser();
  try {
    const work = async () => {
      const order = { tries: Number(values.tries), seed: values.seed, report };
      // All workers take from the same array. Taking a batch involves no await, so no two workers
      // get the same one, and a worker ends when the array is empty.
      for (let batch = batches.shift(); batch; batch = batches.shift())
        await damageStops(browser, batch, order);
    };
    // With fewer than six batches, the surplus workers find nothing and finish at once.
    await Promise.all(Array.from({ length: PHONES_AT_ONCE }, work));
  } finally {
    await browser.close();
  }
  console.log(`${counts.passed} passed, ${counts.failed} failed`);
  // Sets the code without exiting, so pending output can still be written. Errors that stop the
  // run itself end in the catch below.
  process.exitCode = counts.failed > 0 ? 1 : 0;
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
