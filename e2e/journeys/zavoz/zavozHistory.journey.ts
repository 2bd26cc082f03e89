/*
 * Follows events and trips of a seeded unit from the remote control into the history and onto the
 * map. The journeys make the sandbox unit report states, events or movement, then wait until the
 * page shows the result. Absence is checked only after something else on the same screen has
 * appeared, since an empty screen would pass as well. Faults set without a count stay active until
 * they are deleted, which the first journey uses to separate two ways of clearing the dots.
 */
import assert from 'node:assert/strict';

import { getMiddle } from '../../support/fingers';
import { journey } from '../../support/journey';
import { startAt } from '../../support/startAt';
import { pressBack } from '../../support/transients';
import { reportUntil, seededUnit as unit, steerUnit } from '../../support/unit';
import { untilStill } from '../../support/untilStill';

journey('an alarm shows a toast and a red dot, which is removed by opening the history', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { messageCodes, remoteControl, zavozIndicators } = texts.telematics;
  expectConsoleErrors(/status of 503.*ack-all/);
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: unit.vin });
  await page.getByTestId('ZAVOZ_EVENTS_DOT.unread').waitFor();
  await reportUntil(
    app,
    { state: { DOOR_BACK_LEFT: 'OPEN', HOOD: 'OPEN', OUTDOOR_TEMP: null } },
    page.getByText(zavozIndicators.opened.doors),
  );
  await page.getByTestId('CAR.REAR_LEFT_DOOR_OPEN').waitFor();
  // A temperature of null is shown as a question mark, not as zero or as the last known value.
  await page.getByTestId('ZAVOZ_MAIN_INDICATORS').getByText('? °C').waitFor();
  // Doors with an unknown state must not count as closed.
  const openings = [
    'DOOR_FRONT_LEFT',
    'DOOR_FRONT_RIGHT',
    'DOOR_BACK_LEFT',
    'DOOR_BACK_RIGHT',
    'DOOR_BOOT',
    'HOOD',
  ];
  // Builds an object that sets each of the six codes to null, which also replaces the two OPEN
  // values reported above.
  await steerUnit(app, { state: Object.fromEntries(openings.map((code) => [code, null])) });
  // The temperature still reads "? °C", which a substring match would accept, so only an exact
  // question mark proves the state of the doors.
  await page.getByTestId('ZAVOZ_MAIN_INDICATORS').getByText('?', { exact: true }).waitFor();

  await steerUnit(app, { event: { code: 'INTRUSION_DOORS', alarm: true } });
  await page.getByText(messageCodes.INTRUSION_DOORS).waitFor();
  // count() does not wait, so the toast must be visible first. The link to the remote control is
  // left out because the user is already there.
  assert.equal(await page.getByText(remoteControl.goToRemoteControl).count(), 0);
  await page.getByTestId('ZAVOZ_EVENTS_DOT.alarm').waitFor();

  // While the request to mark all events as seen fails, only a tap on an event removes its dot.
  await control('faults', { path: '/telematics/v1/events/ack-all', status: 503 });
  await page.getByTestId('ZAVOZ_EVENTS_BUTTON').click();
  const history = page.getByTestId('ZAVOZ_HISTORY');
  const dots = history.getByTestId('ZAVOZ_HISTORY.UNSEEN');
  // Indexes start at 0, so this waits for a fourth unseen event. After the tap the fourth dot has
  // to go, while the remaining ones keep the button's dot at unread instead of alarm.
  await dots.nth(3).waitFor();
  await history.getByRole('button', { name: messageCodes.INTRUSION_DOORS }).click();
  await dots.nth(3).waitFor({ state: 'detached' });
  await pressBack(page);
  await page.getByTestId('ZAVOZ_EVENTS_DOT.unread').waitFor();

  // Removes the fault, so that opening the history again can mark the remaining events as seen.
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await page.getByTestId('ZAVOZ_EVENTS_BUTTON').click();
  await history.getByRole('button', { name: messageCodes.INTRUSION_DOORS }).waitFor();
  await dots.first().waitFor({ state: 'detached' });
  await pressBack(page);
  await page.getByTestId('ZAVOZ_EVENTS_BUTTON').waitFor();
  // The pattern covers both kinds of dot. The button is awaited first, because the dots are also
  // absent while the screen is still loading.
  await page.getByTestId(/^ZAVOZ_EVENTS_DOT/).waitFor({ state: 'detached' });
});

journey('the history loads back to the first empty month, and refreshes from the present', async (app) => {
  const { page, texts, control } = app;
  const { tabsHistory } = texts.telematics.zidaduSettings;
  // The clock must be installed before the app starts, so that the timers it creates can be moved
  // forward later.
  await page.clock.install();
  await startAt(app, 'ZavozHistory', unit);
  const showMore = page.getByRole('button', { name: texts.common.showMore });
  const readWindows = () => control<unknown[]>('requests?path=/telematics/v1/history/messages');
  const openTab = (name: string) => page.getByRole('tab', { name }).click();

  await openTab(tabsHistory.events);
  // Each month has twelve records. The button moves while they render.
  for (const month of [0, 1]) {
    await page
      .getByTestId('ZAVOZ_HISTORY.RECORD')
      .nth(12 * month)
      .waitFor();
    // The wait for the response starts before the click, otherwise a quick answer could be missed.
    // In the second round, nth(12) is the thirteenth record, which exists only when the second
    // month has rendered.
    await Promise.all([page.waitForResponse(/history\/messages/), showMore.click()]);
  }
  await page.getByTestId('ZAVOZ_HISTORY').getByRole('progressbar').waitFor({ state: 'detached' });
  await showMore.waitFor({ state: 'detached' });
  // One request comes from opening the history and two from the button. The third month is empty,
  // which removes the button and ends the loading.
  assert.equal((await readWindows()).length, 3);

  await openTab(tabsHistory.commands);
  await steerUnit(app, { event: { code: 'CODE_WITHOUT_TEXT' } });
  // This is six minutes in Playwright's clock format. The event arrived while the other tab was
  // open, and has to be in the list on return although the months were loaded before it.
  await page.clock.fastForward('06:00');
  await page.getByRole('tab', { name: tabsHistory.events }).click();
  await page.getByTestId('ZAVOZ_HISTORY.RECORD').filter({ hasText: 'CODE_WITHOUT_TEXT' }).waitFor();
});

journey(
  'the small map opens the moving car, and a tap on a trip shows the speed at that point',
  async (app) => {
    const { page, texts, control } = app;
    const { location, remoteControl } = texts.telematics;
    await startAt(app, 'ZavozTelematicsRemoteControl', { vin: unit.vin });
    await page.getByText(location.noSpeed).waitFor();
    await page.getByTestId('ZAVOZ_MAP_CARD').evaluate((card) => card.scrollIntoView({ block: 'center' }));
    await page.getByTestId('ZAVOZ_MAP_CARD').click();
    const info = page.getByTestId('ZAVOZ_LOCATION.INFO');
    await info.getByText(location.noSpeed).waitFor();
    await reportUntil(app, { drive: { points: 1, speedKm: 42 } }, info.getByText('Speed: 42 km/h'));
    await pressBack(page);

    await page.getByRole('button', { name: remoteControl.tripsPlan }).click();
    await page.getByText(location.currentTrip).waitFor();
    await page.getByRole('button', { name: '24.6 km' }).click();
    const panel = page.getByTestId('ZAVOZ_TRIP.PANEL');
    await panel.getByText('25 km').waitFor();
    const start = page.getByTestId('ZAVOZ_TRIP.START');
    // The click below goes to fixed coordinates and does not follow the element, so the marker
    // must have stopped moving before its middle is read.
    await untilStill(start);
    const { x, y } = await getMiddle(start);
    await page.mouse.click(x, y);
    await panel.getByText(/Speed: \d+|not moving/).waitFor();
    // A click far from the marker clears the chosen point, and the panel goes back to the duration
    // of the trip.
    await page.mouse.click(12, y + 140);
    await panel.getByText('42 minutes').waitFor();

    // Searching the reports as one string also covers nested values: the trip screen must be
    // reported, but no field with a latitude.
    const reports = JSON.stringify(await control('reports'));
    assert.match(reports, /nav_ZavozHistoryTrip"/);
    assert.doesNotMatch(reports, /latitude/);
  },
);
