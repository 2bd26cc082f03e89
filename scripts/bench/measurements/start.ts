import { buildBareApp } from '../buildBareApp';
import { measureStart, type Start } from '../measureStart';

/** The start-up cover always stays this long after everything has loaded. */
const PRESCRIBED_WAIT_MS = 500;

async function printStart(name: string, start?: Start): Promise<number> {
  const { milliseconds, runKilobytes, scriptKilobytes, gzippedKilobytes } = await measureStart(start);
  const pad = (figure: number) => String(figure).padStart(5);
  console.log(
    `${name.padEnd(32)} ${pad(milliseconds)} ms ${pad(runKilobytes)} KB run of ${pad(scriptKilobytes)} KB loaded (${gzippedKilobytes} KB gzipped)`,
  );
  return milliseconds;
}

export async function measure(): Promise<void> {
  const barestBuild = await buildBareApp('barest');
  const bareBuild = await buildBareApp('drawing');

  console.log('Opening the page to the first usable tab; CPU slowed four times, median of seven runs');
  const barest = await printStart('barest app: stack, tabs, cache', { build: barestBuild });
  const bare = await printStart('bare app of the same libraries', { build: bareBuild });
  const app =
    (await printStart('A&L, with its first news card', { contentTestId: 'NEWS_CAROUSEL.news-x12' })) -
    PRESCRIBED_WAIT_MS;
  console.log(
    `${(app / bare).toFixed(2)} times the bare app and ${(app / barest).toFixed(2)} times the barest, without the prescribed ${PRESCRIBED_WAIT_MS} ms`,
  );
}
