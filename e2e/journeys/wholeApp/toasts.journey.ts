import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { findButton, whenFree } from '../../support/buttons';
import { enterAccessCode, hold, steerCar, waitOutHold } from '../../support/car';
import { getFingers, getMiddle } from '../../support/fingers';
import { untilConnected } from '../../support/gateway';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';
import { findBanner } from '../../support/toasts';
import { stopClock } from '../../support/transients';
import { steerUnit, unitCar } from '../../support/unit';
import { untilStill } from '../../support/untilStill';

const findToasts = (page: Page) => page.getByTestId('TOASTS').getByTestId('message');

journey('a finger presses Back while the car carries out a command', async (app) => {
  const { page, texts } = app;
  await steerCar(app, { delayMs: 0 });
  await page.route('**/sandbox/car/startEngine', () => undefined);
  await startAt(app, 'Garage');
  await hold(page.getByTestId('ZELTO_ENGINE_BUTTON'));
  await enterAccessCode(page);
  const progress = findToasts(page).getByText(texts.telematics.commands.startEngine.process);
  await progress.waitFor();

  await openRoute(page, 'CarDetails', { carId: unitCar.carId });
  await page.getByTestId('BACK_BUTTON').click();
  await page.waitForFunction("appRoutes.getCurrentName() === 'Garage'");
  assert.ok(await progress.isVisible());
});

journey('a word about a button leaves that button free', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'Garage');
  const engine = whenFree(page.getByTestId('ZELTO_ENGINE_BUTTON'));
  await engine.click({ trial: true });
  await page.mouse.move(200, 400);
  // What is still to come above the button moves it again, and the page may be too short at first.
  await retryUntilPasses(async () => {
    const { y } = (await engine.boundingBox())!;
    await page.mouse.wheel(0, y - 80);
    await untilStill(engine);
    const middle = await getMiddle(engine);
    assert.ok(middle.y < 130, `the button is at ${middle.y}`);
  });

  const fingers = await getFingers(page);
  const middle = await getMiddle(engine);
  await fingers.putDown(middle);
  await fingers.lift();
  await findToasts(page).getByText(texts.screenReader.holdToConfirm).waitFor();
  await fingers.putDown(middle);
  await waitOutHold(page);
  await fingers.lift();
  await page.getByTestId('ZELTO_CODE_SETUP').waitFor();
});

journey('alarms cover nothing, and an old one never comes up as if it were new', async (app) => {
  const { page, texts } = app;
  const { messageCodes, commands, remoteControl } = texts.telematics;
  const codes = ['INTRUSION_DOORS', 'INTRUSION_TRUNK', 'INTRUSION_HOOD'] as const;
  await page.clock.install();
  await steerUnit(app, { delayMs: 0 });
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: unitCar.vin });
  await page.getByTestId('ZAVOZ_EVENTS_DOT.unread').waitFor();
  await untilConnected(app);
  for (const code of codes) await steerUnit(app, { event: { code, alarm: true } });

  const banner = findBanner(page);
  await banner.getByText(messageCodes.INTRUSION_HOOD).waitFor();
  assert.equal(await page.getByTestId('message').count(), 1);
  // The screen ends where the banner begins.
  const end = await page
    .getByTestId('ZAVOZ_REMOTE_CONTROL')
    .evaluate((screen) => screen.getBoundingClientRect().bottom);
  assert.ok(end <= (await banner.boundingBox())!.y + 1);
  await hold(findButton(page, commands.GUARD_OFF.action));
  await findButton(page, commands.GUARD_ON.action).waitFor();
  await openRoute(page, 'News');
  await findButton(banner, remoteControl.goToRemoteControl).click({ trial: true });

  await findButton(banner, texts.common.close).click();
  await banner.getByText(messageCodes.INTRUSION_TRUNK).waitFor();
  await page.clock.fastForward(60_000);
  await banner.getByTestId('message').waitFor({ state: 'detached' });
});

/** Of the page: every message that has come up, and how often the phone has buzzed. */
declare const told: { messages: string[]; buzzes: number };

async function countWhatIsTold(page: Page) {
  await page.evaluate(() => {
    const record = { messages: [] as string[], buzzes: 0 };
    let shown: string[] = [];
    const look = () => {
      const texts = [...document.querySelectorAll('[data-testid="message"]')].map((text) => text.textContent);
      record.messages.push(...texts.filter((text) => !shown.includes(text)));
      shown = texts;
    };
    new MutationObserver(look).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
    });
    navigator.vibrate = () => !!(record.buzzes += 1);
    Object.assign(globalThis, { told: record });
  });
  return async () => page.evaluate(() => ({ messages: told.messages.splice(0), buzzes: told.buzzes }));
}

journey('an outage is told once, and so is its end, however often the app tries', async (app) => {
  const { page, texts, control } = app;
  const { connection, ws } = texts;
  app.expectConsoleErrors(/net::ERR_|socket\.io/i);
  await page.clock.install();
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: unitCar.vin });
  await page.getByTestId('ZAVOZ_EVENTS_DOT.unread').waitFor();
  await untilConnected(app);
  const readTold = await countWhatIsTold(page);
  // Nothing buzzes before the first touch.
  await page.getByRole('heading').first().click();

  let attempts = 0;
  let isGatewayAway = true;
  await page.route('**/socket.io/**', (route) => {
    attempts += 1;
    return isGatewayAway ? route.abort() : route.continue();
  });
  /** The page's minute, or more of them: its requests take their own time. */
  const spendMinute = async () => {
    await stopClock(page);
    attempts = 0;
    for (let second = 0; second < 60 || attempts < 5; second += 1) {
      assert.ok(second < 600, `only ${attempts} attempts`);
      await page.clock.runFor(1000);
      await page.waitForTimeout(20);
    }
  };
  await control('gateway/drop', {});
  await spendMinute();
  assert.deepEqual(await readTold(), { messages: [ws.reconnect, ws.reconnectFailed], buzzes: 1 });
  isGatewayAway = false;
  await page.clock.resume();
  await findToasts(page).getByText(ws.reconnected).waitFor();
  assert.deepEqual(await readTold(), { messages: [ws.reconnected], buzzes: 1 });

  await page.context().setOffline(true);
  await control('gateway/drop', {});
  await page.getByText(connection.slowConnection).waitFor();
  await spendMinute();
  assert.deepEqual(await readTold(), { messages: [connection.slowConnection], buzzes: 2 });
  await page.clock.resume();
  await page.context().setOffline(false);
  await findToasts(page).getByText(ws.reconnected).waitFor();
  await page.getByText(connection.slowConnection).waitFor({ state: 'detached' });
});

journey('a refusal lies above the dialog whose command has met it', async (app) => {
  const { page, texts } = app;
  const lock = page.getByTestId('ZELTO_LOCK_BUTTON');
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'Garage');
  await hold(lock);
  await enterAccessCode(page);
  await lock.and(page.locator('[aria-pressed="true"][aria-busy="false"]')).waitFor();

  await steerCar(app, { fail: { code: 'A00082', times: 3 } });
  await page.getByTestId('ZELTO_WINDOWS_BUTTON').click();
  await hold(page.getByRole('dialog').getByRole('button', { name: 'Open' }));
  await findToasts(page).getByText(texts.telematics.messageCodes.A00082).click({ trial: true });
});
