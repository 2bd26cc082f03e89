import { openInGallery } from '../../../e2e/support/gallery';
import { printFrames, traceFrames } from '../frames';
import { measureRuns, median, type SlowPhone } from '../slowPhone';

const RUNS = 3;
/** Pixels. */
const DISTANCE = 460;
const STEPS = 120;

async function panOnce(phone: SlowPhone) {
  const { page } = phone;
  const map = await openInGallery(phone, 'Clustered map', 'GALLERY.CLUSTERED_MAP');
  const marker = map.getByRole('button', { name: 'Point 10', exact: true });
  await marker.waitFor({ timeout: 60_000 });
  // What the opening has set off is not to be measured.
  await page.waitForTimeout(3000);

  const frames = await traceFrames(page, async () => {
    const { x, y, width, height } = (await map.boundingBox())!;
    await page.mouse.move(x + width / 2, y + height - 20);
    await page.mouse.down();
    // The browser takes one step with each frame.
    await page.mouse.move(x + width / 2, y + height - 20 - DISTANCE, { steps: STEPS });
    await page.mouse.up();
  });
  if (await marker.isVisible()) throw new Error('The map has not moved');
  return frames;
}

export async function measure(): Promise<void> {
  console.log('Panning over 1,000 points; CPU slowed four times, median of three runs');
  printFrames(median(await measureRuns(RUNS, panOnce), (run) => run.longShare));
}
