/*
 * Measures the community feed in two parts, both starting from the same opened feed of 1000 posts.
 * The first is one long wheel movement down the list, which also counts moments without a card.
 * The second taps a video, waits until it plays, and then traces short movements around it. Its
 * two medians are picked separately, so the frame times and the tap delay that are printed can
 * come from different runs.
 */
import type { Locator } from 'playwright-core';

import { startAt } from '../../../e2e/support/startAt';
import { printFrames, backAndForth, traceFrames } from '../frames';
import { measureScrolling } from '../measureScrolling';
import { measureRuns, median, type SlowPhone } from '../slowPhone';

const CARD = 'FEED_POST';
/** Five pages of fifteen posts, each about 520 pixels high. */
const FIVE_PAGES_PX = 5 * 15 * 520;
/** So short that the video stays visible: it stops when it leaves the screen. */
const DISTANCE_PX = 200;

async function openFeed(phone: SlowPhone): Promise<Locator> {
  await phone.control('community/posts', { count: 1000 });
  await startAt(phone, 'Community');
  const feed = phone.page.getByTestId('POST_FEED');
  await feed.getByTestId(CARD).first().waitFor();
  return feed;
}

/** Runs in the page: milliseconds from the next tap on this video until it plays. */
function timeFirstFrame(frame: Element) {
  const milliseconds = new Promise<number>((resolve) => {
    frame.addEventListener(
      'pointerup',
      ({ timeStamp }) => {
        const check = () => {
          // A missing video and one still at time 0 both count as not playing, so the check
          // repeats in the next frame.
          if (frame.querySelector('video')?.currentTime) resolve(performance.now() - timeStamp);
          else requestAnimationFrame(check);
        };
        check();
      },
      { capture: true, once: true },
    );
  });
  // Wrapped in an object, because `evaluateHandle` would wait for a bare promise, and the tap that
  // resolves it comes only afterwards.
  return { milliseconds };
}

async function playVideo(phone: SlowPhone) {
  const { page } = phone;
  const video = (await openFeed(phone)).getByTestId('COMMUNITY.VIDEO').first();
  await video.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(1000);

  const timer = await video.evaluateHandle(timeFirstFrame);
  await video.tap();
  const firstFrame = await timer.evaluate(({ milliseconds }) => milliseconds);

  // Four strokes of 200 pixels at 400 pixels per second take 2 seconds, enough for the minimum of
  // `traceFrames`.
  const frames = await traceFrames(phone, { by: 'wheel', strokes: backAndForth(DISTANCE_PX, 2), speed: 400 });
  return { firstFrame, frames };
}

export async function measure(): Promise<void> {
  await measureScrolling('five pages of mixed posts', {
    strokes: [FIVE_PAGES_PX],
    cardTestId: CARD,
    openList: openFeed,
  });

  const runs = await measureRuns(3, playVideo);
  console.log('Scrolling back and forth while a video plays');
  printFrames(median(runs, ({ frames }) => frames.longShare).frames);
  console.log(
    `${Math.round(median(runs, (run) => run.firstFrame).firstFrame)} ms from the tap to the first moving frame`,
  );
}
