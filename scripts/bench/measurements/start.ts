/*
 * Compares the start of the app with two smaller builds, which serve as baselines for the same
 * machine. Both are built before anything is timed. Each start prints its own line and returns its
 * milliseconds, from which the closing ratios are calculated.
 */
import { buildBareApp } from '../buildBareApp';
import { measureStart, type Start } from '../measureStart';

/** The start-up cover always stays this long after everything has loaded. */
const COVER_DELAY_MS = 500;

async function printStart(name: string, start?: Start): Promise<number> {
  const { milliseconds, runKilobytes, scriptKilobytes, gzippedKilobytes } = await measureStart(start);
  const pad = (figure: number) => String(figure).padStart(5);
  console.log(
    `${name.padEnd(32)} ${pad(milliseconds)} ms ${pad(runKilobytes)} KB run of ${pad(scriptKilobytes)} KB loaded (${gzippedKilobytes} KB gzipped)`,
  );
  return milliseconds;
}

export async function measure(): Promise<void> {
  const minimalBuild = await buildBareApp('minimal');
  const bareBuild = await buildBareApp('withLibraries');

  console.log('Opening the page to the first usable tab; CPU slowed four times, median of seven runs');
  const minimal = await printStart('minimal app: stack, tabs, cache', { build: minimalBuild });
  const bare = await printStart('bare app of the same libraries', { build: bareBuild });
  // The app's own line still includes the cover; only the ratios leave it out. With 2500 ms for
  // the app and 1000 ms for the bare app, the ratio is (2500 - 500) / 1000 = 2.00.
  const app =
    (await printStart('A&L, with its first news card', { contentTestId: 'NEWS_CAROUSEL.news-x12' })) -
    COVER_DELAY_MS;
  console.log(
    `${(app / bare).toFixed(2)} times the bare app and ${(app / minimal).toFixed(2)} times the minimal app, without the ${COVER_DELAY_MS} ms of the cover`,
  );
}
