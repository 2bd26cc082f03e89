// [SCREEN_WIDTH=360] npm run tour -- [FEATURE [Route…]] [--no-sheets]
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';

import { writeContactSheets } from './contactSheets';
import { listStops, type NamedStop } from './listStops';
import { planBatches, type Round, type Visit, walk } from './walk';
import { prepareBrowser } from '../../scripts/prepareBrowser';
import { launchBrowser } from '../support/phone';

const english: Round = { name: 'en', language: 'en', theme: 'light', brand: 'lunaro' };
/** Russian words are longer: what fits here also fits in English. */
const russian: Round = { name: 'ru', language: 'ru', theme: 'dark', brand: 'arvel', textScale: 1.3 };
/**
 * Copies everything from `english`, so changes to that round apply here too. Only the name and the
 * failing backend differ.
 */
const failing: Round = { ...english, name: 'failing', isFailing: true };

const PHONES_AT_ONCE = 4;

const getTitle = ({ stop, round }: Visit) => `${stop?.title ?? 'the start'}, ${round.name}`;
const isFaulty = ({ problems }: Visit) => problems.length > 0;

/** Both languages of a stop side by side, in the order of the tables. Screens with a failing backend come last. */
function toPictures(visits: Visit[], stops: NamedStop[]) {
  // With 10 stops, the stop at index 3 ranks 6 in English, 7 in Russian and 2 × (3 + 10) = 26 with
  // a failing backend. Stops and rounds are compared by identity, so copies of them would be
  // ranked wrongly.
  const getRank = ({ round, stop }: Visit) =>
    2 * (stops.indexOf(stop!) + (round.isFailing ? stops.length : 0)) + Number(round === russian);
  return [...visits]
    .sort((a, b) => getRank(a) - getRank(b))
    .flatMap((visit) =>
      visit.picture ? [{ ...visit.picture, caption: getTitle(visit), isFaulty: isFaulty(visit) }] : [],
    );
}

async function main(): Promise<void> {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { 'no-sheets': { type: 'boolean' } },
  });
  const [feature, ...routes] = positionals;
  const stops = listStops(feature, routes);
  // Pictures of all screens need a named feature, and only then does the English round run as
  // well.
  const hasPictures = !!feature && !values['no-sheets'];
  // Longest batches first, because the workers take from the front and a long one started last
  // would hold up the end.
  const batches = (hasPictures ? [english, russian, failing] : [russian, failing])
    .flatMap((round) => planBatches(round, stops))
    .sort((a, b) => b.stops.length - a.stops.length);

  const visits: Visit[] = [];
  // Runs during the walk, so failures are printed as they are found. `visits` is therefore in
  // order of completion, which `toPictures` sorts out.
  const report = (visit: Visit) => {
    visits.push(visit);
    if (isFaulty(visit))
      console.log(`✗ ${[getTitle(visit), ...visit.problems].join('\n').replaceAll('\n', '\n    ')}`);
  };

  await prepareBrowser();
  const browser = await launchBrowser();
  try {
    // The workers share one queue. `shift` runs without interruption between awaits, so no batch
    // is taken twice.
    const work = async () => {
      for (let batch = batches.shift(); batch; batch = batches.shift())
        await walk(browser, batch, { hasPictures, report });
    };
    await Promise.all(Array.from({ length: PHONES_AT_ONCE }, work));

    // Without sheets, there are only screenshots of failures.
    const name = [feature ?? 'all', ...routes.slice(0, 3), ...(hasPictures ? [] : ['faults'])].join('-');
    // Needs the open browser, so it comes before `finally`. The name is `garage-CarPaint` for that
    // one route and `all-faults` for a run without arguments.
    const paths = await writeContactSheets(browser, name, toPictures(visits, stops));
    paths.forEach((path) => console.log(resolve(path)));
  } finally {
    await browser.close();
  }

  const failed = visits.filter(isFaulty).length;
  console.log(`${visits.length - failed} passed, ${failed} failed`);
  // Setting `exitCode` instead of calling `exit` lets pending output finish.
  process.exitCode = failed > 0 ? 1 : 0;
}

main().catch((error: Error) => {
  // Reached when the run itself breaks, for example on an unknown route, and not for faulty
  // screens, which are counted above.
  console.error(error.message);
  process.exit(1);
});
