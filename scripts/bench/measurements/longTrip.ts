/*
 * Times how long a trip takes to appear on the map. Each run opens three trips in one page, one
 * after the other, and goes back to the list in between. The three printed figures belong
 * together: they come from the run whose long trip took the median time.
 */
import { SEEDED_UNIT_ID } from '@sandbox/data/telematics/unitPast';

import { startAt } from '../../../e2e/support/startAt';
import { measureRuns, median, type SlowPhone } from '../slowPhone';

const RUNS = 5;
const unit = { vin: 'XLNY23C31P0000102', unitId: `unit-${SEEDED_UNIT_ID}` };

/** Time from the tap on the trip's card until the map shows the trip and does not move. */
async function timeOpening({ page }: SlowPhone, place: number): Promise<number> {
  const card = page.getByTestId('ZAVOZ_TRIPS.TRIP').nth(place);
  // A trial click waits until the card can be clicked but does not click, so this wait is not
  // measured.
  await card.click({ trial: true });
  // Clicking inside the page puts both times on the page's own clock.
  const tappedAt = await card.evaluate((element: HTMLElement) => {
    const time = performance.now();
    element.click();
    return time;
  });
  const shownAt = await page.waitForFunction(
    () => document.querySelector('[data-testid="ZAVOZ_TRIP.START"]') && performance.now(),
    undefined,
    { polling: 'raf', timeout: 60_000 },
  );
  const milliseconds = Math.round((await shownAt.jsonValue())! - tappedAt);
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).click();
  return milliseconds;
}

async function openTrips(phone: SlowPhone) {
  await startAt(phone, 'ZavozHistoryTripsList', unit);
  // The first map after a start also loads the map library.
  const first = await timeOpening(phone, 1);
  // The order matters: the short trip is opened again here, now without the cost of the first map.
  return { first, long: await timeOpening(phone, 0), short: await timeOpening(phone, 1) };
}

export async function measure(): Promise<void> {
  console.log('Opening a trip on the map; CPU slowed four times, median of five runs');
  const { first, long, short } = median(await measureRuns(RUNS, openTrips), (run) => run.long);
  console.log(`500 points in ${long} ms, 2 points in ${short} ms, the first map of a start in ${first} ms`);
}
