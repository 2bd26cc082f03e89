/*
 * Compares dragging the app's clustered map with dragging a bare map in the same way. Both
 * variants wait for their map, rest for three seconds and then trace the same movement, so the
 * difference between the two printed lines is what the app and its markers add.
 */
import { DEFAULT_MAP_CENTER_POINT } from '@/ui/map/mapConstants';

import { openInGallery } from '../../../e2e/support/gallery';
import { type Movement, printFrames, traceFrames } from '../frames';
import { measureRuns, median, type SlowPhone } from '../slowPhone';

const RUNS = 3;
const DISTANCE_PX = 460;
/**
 * The drag covers 1380 pixels in 6 seconds. The odd number of strokes leaves the map 460 pixels
 * from where it began, which the marker check in `panOurMap` relies on.
 */
const panning: Movement = { by: 'drag', strokes: [DISTANCE_PX, -DISTANCE_PX, DISTANCE_PX], speed: 230 };

async function tracePanning(phone: SlowPhone) {
  // Wait for requests and animations that opening the map has started.
  await phone.page.waitForTimeout(3000);
  return traceFrames(phone, panning);
}

async function panOurMap(phone: SlowPhone) {
  const map = await openInGallery(phone, 'Clustered map', 'GALLERY.CLUSTERED_MAP');
  const marker = map.getByRole('button', { name: 'Point 10', exact: true });
  await marker.waitFor({ timeout: 60_000 });

  const frames = await tracePanning(phone);
  // Without this check, a drag that the map ignored would still give frame times.
  if (await marker.isVisible()) throw new Error('The map has not moved');
  return frames;
}

/** Baseline: the map library with the same style, camera and size, without the app and its markers. */
async function panBareMap(phone: SlowPhone) {
  const { page, sandboxUrl } = phone;
  await page.setContent('<div id="map" style="position: fixed; inset: 186px 16px 138px"></div>');
  await page.addScriptTag({ path: 'node_modules/maplibre-gl/dist/maplibre-gl.js' });
  const { lat, lon } = DEFAULT_MAP_CENTER_POINT;
  // These options become JSON inside a script string, so they can hold only plain data. MapLibre
  // expects the longitude first.
  const options = {
    container: 'map',
    style: `${sandboxUrl}/map/style.json`,
    center: [lon, lat],
    zoom: 10,
  };
  // Waits until the map has loaded and come to rest. The empty `then` keeps the map object out of
  // the result, which has to be sent back from the page.
  await page.evaluate(`new maplibregl.Map(${JSON.stringify(options)}).once('idle').then(() => {})`);
  return tracePanning(phone);
}

export async function measure(): Promise<void> {
  console.log('Panning over 1,000 points; CPU slowed four times, median of three runs');
  printFrames(median(await measureRuns(RUNS, panOurMap), (run) => run.longShare));
  console.log('The same on a bare map, as a baseline for this machine');
  printFrames(median(await measureRuns(RUNS, panBareMap), (run) => run.longShare));
}
