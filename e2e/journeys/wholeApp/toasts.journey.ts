/*
 * Checks where toasts and alarm banners appear, how many there are and what they leave accessible.
 * Covering is tested in two ways: by real or trial clicks, which fail when another element would
 * receive them, and by comparing positions. The journeys about alarms and outages install the
 * page's clock before the start, so that minutes can pass quickly. They also wait for the gateway
 * connection before sending events or dropping it.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { findButton, whenNotBusy } from '../../support/buttons';
import { enterAccessCode, hold, steerCar, waitForHold } from '../../support/car';
import { getMiddle, getTouchscreen } from '../../support/fingers';
import { untilConnected } from '../../support/gateway';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';
import { findBanner } from '../../support/toasts';
import { stopClock } from '../../support/transients';
import { steerUnit, unitCar } from '../../support/unit';
import { untilStill } from '../../support/untilStill';

const findToasts = (page: Page) => page.getByTestId('TOASTS').getByTestId('message');

journey('the toast of a running command does not cover the Back button', async (app) => {
  const { page, texts } = app;
  await steerCar(app, { delayMs: 0 });
  // The handler never answers the route, so the request stays open and the progress toast remains
  // for the whole journey.
  await page.route('**/sandbox/car/startEngine', () => undefined);
  await startAt(app, 'Garage');
  await hold(page.getByTestId('ZELTO_ENGINE_BUTTON'));
  await enterAccessCode(page);
  const progress = findToasts(page).getByText(texts.telematics.commands.startEngine.process);
  await progress.waitFor();

  await openRoute(page, 'CarDetails', { carId: unitCar.carId });
  // A real click, which Playwright performs only if the button receives it. A toast lying over the
  // button would make it time out.
  await page.getByTestId('BACK_BUTTON').click();
  await page.waitForFunction("appRoutes.getCurrentName() === 'Garage'");
  assert.ok(await progress.isVisible());
});

journey('a toast about a button does not cover that button', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'Garage');
  const engine = whenNotBusy(page.getByTestId('ZELTO_ENGINE_BUTTON'));
  await engine.click({ trial: true });
  // Wheel events go to whatever is under the pointer, so the pointer is first moved over the page.
  await page.mouse.move(200, 400);
  // Sections that load above the button move it, and at first the page may be too short to scroll.
  await retryUntilPasses(async () => {
    // Scrolls by the distance that puts the top of the button at 80 px: at y = 600 the wheel turns
    // by 520, and at y = 80 by nothing. If content above grows or the page cannot scroll that far
    // yet, the assertion fails and the next attempt measures again.
    const { y } = (await engine.boundingBox())!;
    await page.mouse.wheel(0, y - 80);
    await untilStill(engine);
    const middle = await getMiddle(engine);
    assert.ok(middle.y < 130, `the button is at ${middle.y}`);
  });

  const fingers = await getTouchscreen(page);
  // Measured once, after the button has come to rest. A short tap brings up the hint, then a hold
  // at the same point must reach the button. If the hint lay over that point, the code setup would
  // not open.
  const middle = await getMiddle(engine);
  await fingers.putDown(middle);
  await fingers.lift();
  await findToasts(page).getByText(texts.screenReader.holdToConfirm).waitFor();
  await fingers.putDown(middle);
  await waitForHold(page);
  await fingers.lift();
  await page.getByTestId('ZELTO_CODE_SETUP').waitFor();
});

journey('an alarm banner covers nothing, and an old alarm is not shown as a new one', async (app) => {
  const { page, texts } = app;
  const { messageCodes, commands, remoteControl } = texts.telematics;
  const codes = ['INTRUSION_DOORS', 'INTRUSION_TRUNK', 'INTRUSION_HOOD'] as const;
  await page.clock.install();
  await steerUnit(app, { delayMs: 0 });
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: unitCar.vin });
  await page.getByTestId('ZAVOZ_EVENTS_DOT.unread').waitFor();
  // Events sent before the connection exists would not arrive as live messages, so the alarms wait
  // for it.
  await untilConnected(app);
  for (const code of codes) await steerUnit(app, { event: { code, alarm: true } });

  const banner = findBanner(page);
  // The trunk alarm comes back after this one is closed, so the newest of the three is in front
  // and the others wait behind it.
  await banner.getByText(messageCodes.INTRUSION_HOOD).waitFor();
  assert.equal(await page.getByTestId('message').count(), 1);
  // The screen ends where the banner begins.
  const end = await page
    .getByTestId('ZAVOZ_REMOTE_CONTROL')
    .evaluate((screen) => screen.getBoundingClientRect().bottom);
  // Allows one pixel for rounding of fractional positions.
  assert.ok(end <= (await banner.boundingBox())!.y + 1);
  await hold(findButton(page, commands.GUARD_OFF.action));
  await findButton(page, commands.GUARD_ON.action).waitFor();
  await openRoute(page, 'News');
  // The trial checks that the button could be clicked without leaving the News screen. The banner
  // has to survive the change of screen for this.
  await findButton(banner, remoteControl.goToRemoteControl).click({ trial: true });

  await findButton(banner, texts.common.close).click();
  await banner.getByText(messageCodes.INTRUSION_TRUNK).waitFor();
  // After a minute the message must be gone altogether. This also shows that the door alarm, never
  // displayed so far, does not follow as if it were new.
  await page.clock.fastForward(60_000);
  await banner.getByTestId('message').waitFor({ state: 'detached' });
});

/** A global of the page: the messages that appeared, and the number of vibrations. */
declare const notified: { messages: string[]; buzzes: number };

/**
 * Installs a recorder in the page and returns a function that reads it. The messages are taken out
 * at each reading, while the vibrations keep adding up, so later expectations contain the total
 * since the recorder was installed.
 */
async function recordNotifications(page: Page) {
  await page.evaluate(() => {
    const record = { messages: [] as string[], buzzes: 0 };
    let shown: string[] = [];
    const readMessages = () => {
      const texts = [...document.querySelectorAll('[data-testid="message"]')].map((text) => text.textContent);
      // Compares with the texts of the previous change and records just the new ones. If 'A' is
      // shown and 'B' joins it, only 'B' is added; a text that disappears and returns is recorded
      // again.
      record.messages.push(...texts.filter((text) => !shown.includes(text)));
      shown = texts;
    };
    new MutationObserver(readMessages).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
    });
    // Counts the call and returns true, as the browser does when it accepts a vibration.
    navigator.vibrate = () => !!(record.buzzes += 1);
    Object.assign(globalThis, { notified: record });
  });
  return async () =>
    page.evaluate(() => ({ messages: notified.messages.splice(0), buzzes: notified.buzzes }));
}

journey('an outage and its end show one message each, however often the app reconnects', async (app) => {
  const { page, texts, control } = app;
  const { connection, ws } = texts;
  app.expectConsoleErrors(/net::ERR_|socket\.io/i);
  await page.clock.install();
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: unitCar.vin });
  await page.getByTestId('ZAVOZ_EVENTS_DOT.unread').waitFor();
  await untilConnected(app);
  const readNotifications = await recordNotifications(page);
  // Browsers do not vibrate before the first tap.
  await page.getByRole('heading').first().click();

  let attempts = 0;
  let isGatewayDown = true;
  // The flag is read for each request, so setting `isGatewayDown` to false is enough to let the
  // next attempt through without changing the route.
  await page.route('**/socket.io/**', (route) => {
    attempts += 1;
    return isGatewayDown ? route.abort() : route.continue();
  });
  /** Advances the page's clock by a minute, or by more until there were five attempts to connect. */
  const spendMinute = async () => {
    await stopClock(page);
    attempts = 0;
    // Goes on after 60 simulated seconds if fewer than five attempts were made, so the journey
    // cannot pass merely because the app hardly tried. At 600 seconds it gives up.
    for (let second = 0; second < 60 || attempts < 5; second += 1) {
      assert.ok(second < 600, `only ${attempts} attempts`);
      await page.clock.runFor(1000);
      // This pause is real time. The network does not follow the page's clock, and an aborted
      // attempt needs a moment to reach the app before the next simulated second.
      await page.waitForTimeout(20);
    }
  };
  await control('gateway/drop', {});
  await spendMinute();
  assert.deepEqual(await readNotifications(), { messages: [ws.reconnect, ws.reconnectFailed], buzzes: 1 });
  isGatewayDown = false;
  await page.clock.resume();
  await findToasts(page).getByText(ws.reconnected).waitFor();
  // The count stays at 1, so the reconnection added a message but no vibration.
  assert.deepEqual(await readNotifications(), { messages: [ws.reconnected], buzzes: 1 });

  await page.context().setOffline(true);
  await control('gateway/drop', {});
  await page.getByText(connection.slowConnection).waitFor();
  await spendMinute();
  // The phone being offline gives one message of its own, without the two about the gateway, and
  // raises the total number of vibrations from 1 to 2.
  assert.deepEqual(await readNotifications(), { messages: [connection.slowConnection], buzzes: 2 });
  await page.clock.resume();
  await page.context().setOffline(false);
  await findToasts(page).getByText(ws.reconnected).waitFor();
  await page.getByText(connection.slowConnection).waitFor({ state: 'detached' });
});

journey('the toast of a refused command is above the dialog that sent the command', async (app) => {
  const { page, texts } = app;
  const lock = page.getByTestId('ZELTO_LOCK_BUTTON');
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'Garage');
  await hold(lock);
  await enterAccessCode(page);
  // The failure is set up after this command has finished, so it applies to the window command and
  // not to the lock.
  await lock.and(page.locator('[aria-pressed="true"][aria-busy="false"]')).waitFor();

  await steerCar(app, { fail: { code: 'A00082', times: 3 } });
  await page.getByTestId('ZELTO_WINDOWS_BUTTON').click();
  await hold(page.getByRole('dialog').getByRole('button', { name: 'Open' }));
  // The trial click fails if the dialog or its backdrop would receive it, which a check of
  // visibility alone would not notice.
  await findToasts(page).getByText(texts.telematics.messageCodes.A00082).click({ trial: true });
});
