import { openInGallery } from '../../../e2e/support/gallery';
import { printFrames, traceFrames } from '../frames';
import { measureRuns, median, type SlowPhone } from '../slowPhone';

const RUNS = 3;
/** Pixels, and pixels per second. */
const DISTANCE = 400;
const SPEED = 200;

async function panOnce(phone: SlowPhone) {
  const { page, session } = phone;
  const map = await openInGallery(phone, 'Clustered map', 'GALLERY.CLUSTERED_MAP');
  const marker = map.getByRole('button', { name: 'Point 10', exact: true });
  await marker.waitFor({ timeout: 60_000 });
  // What the opening has set off is not to be measured.
  await page.waitForTimeout(3000);

  const frames = await traceFrames(page, () =>
    session.send('Input.synthesizeScrollGesture', {
      x: 340,
      y: 640,
      xDistance: -0.7 * DISTANCE,
      yDistance: -DISTANCE,
      speed: SPEED,
      gestureSourceType: 'touch',
    }),
  );
  if (await marker.isVisible()) throw new Error('The map has not moved');
  return frames;
}

export async function measure(): Promise<void> {
  console.log('Panning over 1,000 points; CPU slowed four times, median of three runs');
  printFrames(median(await measureRuns(RUNS, panOnce), (run) => run.longShare));
}
