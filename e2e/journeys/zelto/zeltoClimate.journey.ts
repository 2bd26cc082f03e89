/*
 * Checks how the remote control and the climate screen of a connected car turn taps into commands,
 * and how reports from the car change what is shown. Changes are debounced, so several journeys
 * install a fake clock, stop it while they make changes, and then run it past the debounce in one
 * go. The first command of a journey asks for the access code, which later ones reuse until the
 * task expires. The log of the sandbox car then shows which commands arrived, in which order and
 * with which outcome.
 */
import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';

import type { ZAVClimateParams } from '@/platform/telematicsSdk/types';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import type { CarReport } from '@sandbox/car/carRoutes';

import { CONNECTED_VIN, enterAccessCode, steerCar } from '../../support/car';
import { getMiddle } from '../../support/fingers';
import { type Journey, journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { startAt } from '../../support/startAt';
import { untilStill } from '../../support/untilStill';

/** Longer than the debounce of climate changes. */
const BURST_MS = 1500;

/**
 * Reads the car's full log, so commands sent earlier in the same journey are included. Queries,
 * whose names start with get, are dropped, and the first argument is spread into the entry so that
 * its fields can be compared directly.
 */
async function listClimateCalls({ control }: Journey) {
  const { calls } = await control<CarReport>(`cars/${CONNECTED_VIN}`);
  return calls
    .filter(({ operation }) => !operation.startsWith('get'))
    .map(({ operation, args, outcome }) => ({ operation, outcome, ...(args[0] as ZAVClimateParams) }));
}

/** Waits until the car has confirmed the change and the button is enabled again. */
const untilConfirmed = (page: Page, name: string) =>
  page.locator(`[data-testid="CLIMATE.${name}"][aria-pressed="true"]:enabled`).waitFor();

/** Stops the page's timers, so that the debounce does not end while the journey still adds changes. */
async function stopClock(page: Page): Promise<void> {
  // Stop at the current time: a jump would close the connection over which the car reports.
  const now = await page.evaluate(() => Date.now());
  // Time passes between reading the clock and pausing it, and pauseAt() cannot go back. Fixing the
  // time first keeps the clock at the value that was read.
  await page.clock.setFixedTime(now);
  await page.clock.pauseAt(now);
  // Ends the fixed time, so that the date moves along with the timers when runFor() advances them.
  await page.clock.setSystemTime(now);
}

async function endBurst(page: Page): Promise<void> {
  // Fires the pending debounce, after which the clock has to run again for the answer and the
  // confirmation to come through.
  await page.clock.runFor(BURST_MS);
  await page.clock.resume();
}

journey(
  'the remote control shows an open door and the alarm from the car, and opens the subscriptions',
  async (app) => {
    const { page, texts } = app;
    await startAt(app, 'ZeltoTelematicsRemoteControl');
    const hub = page.getByTestId('ZELTO_HUB');
    const door = hub.getByTestId('CAR.REAR_LEFT_DOOR_OPEN');
    const alarm = page.getByText(texts.telematics.remoteControl.alarm);
    await hub.getByText(texts.common.literPer100Km).waitFor();

    await steerCar(app, { state: { backLeftDoor: 1, powerTrunkDoorState: 3, alarm: true } });
    await Promise.all([alarm.waitFor(), door.waitFor(), hub.getByTestId('CAR.TRUNK_OPEN').waitFor()]);
    // The pattern counts every part that is drawn open, so nothing besides the door and the trunk
    // may be. count() does not retry, hence the waits before it.
    assert.equal(await hub.getByTestId(/_OPEN$/).count(), 2);

    await steerCar(app, { state: { backLeftDoor: 0, alarm: false } });
    await Promise.all([alarm.waitFor({ state: 'hidden' }), door.waitFor({ state: 'hidden' })]);

    await hub.getByRole('button', { name: texts.telematics.profile.mySubscriptions }).click();
    await page.frameLocator('iframe').getByText(CONNECTED_VIN).waitFor();
  },
);

journey(
  'the seat heating works although the task has expired and the car reports at the same time',
  async (app) => {
    const { page } = app;
    // The ventilation starts switched on, so that the end of the journey can show that heating the
    // same seat turns it off.
    await steerCar(app, { delayMs: 0, state: { driverVentilationLevel: 1 } });
    await page.clock.install();
    await startAt(app, 'ZeltoTelematicsClimateControl');
    const seat = page.getByTestId('CLIMATE.driverSeatHeatingLevel');
    await untilConfirmed(page, 'driverVentilationLevel');
    await page.getByTestId('CLIMATE.steeringWheelHeating').click();
    await enterAccessCode(page);
    await untilConfirmed(page, 'steeringWheelHeating');

    // The access code entered above no longer counts, so the next command is refused and the code
    // is asked for again.
    await steerCar(app, { expireTask: true });
    await seat.click();
    // The positions are read again until both middles are less than one pixel apart, as the levels
    // may still be moving.
    await retryUntilPasses(async () => {
      const [place, level] = await Promise.all([
        getMiddle(seat),
        getMiddle(page.getByTestId('CLIMATE.LEVELS.2')),
      ]);
      assert.ok(
        Math.hypot(level.x - place.x, level.y - place.y) < 1,
        'the levels must open over their button',
      );
    });

    // Stopped before the level is chosen, so that the report from the car arrives while that
    // change is still waiting to be sent.
    await stopClock(page);
    await page.getByTestId('CLIMATE.LEVELS.3').click();
    await steerCar(app, { state: { steeringWheelHeating: false } });
    // The query cache notifies its observers in a timer, so the stopped clock must advance.
    const wheelIsUnconfirmed = page.locator(
      '[data-testid="CLIMATE.steeringWheelHeating"][aria-pressed="mixed"]',
    );
    // Each round advances the page by 1 ms but really waits 20 ms with the timer from Node, which
    // gives the report time to arrive. The limit of 900 rounds keeps the page's clock short of the
    // debounce.
    for (let elapsed = 0; !(await wheelIsUnconfirmed.isVisible()); elapsed += 1) {
      assert.ok(elapsed < 900, 'the report must arrive before the debounce ends');
      await page.clock.runFor(1);
      await setTimeout(20);
    }
    await endBurst(page);
    await enterAccessCode(page);
    await untilConfirmed(page, 'driverSeatHeatingLevel');

    const seatCalls = (await listClimateCalls(app)).filter(
      ({ operation }) => operation === 'controlSeatsClimate',
    );
    // The first attempt fails because of the expired task and the second follows the new access
    // code. Both carry level 3, so neither the refusal nor the report from the car changed the
    // choice.
    assert.deepEqual(
      seatCalls.map(({ outcome, driverSeatHeatingLevel }) => [outcome, driverSeatHeatingLevel]),
      [
        ['A00089', 3],
        ['ok', 3],
      ],
    );
    await page.locator('[data-testid="CLIMATE.driverVentilationLevel"][aria-pressed="false"]').waitFor();
  },
  { context: { viewport: { width: 1100, height: 844 } } },
);

journey(
  'quick changes of a picker send one command, changes by the car send none, and a refused one is undone',
  async (app) => {
    const { page, texts } = app;
    await steerCar(app, { delayMs: 0, state: { frontConditioner: 1, driverSetTemperature: 20 } });
    await page.clock.install();
    await startAt(app, 'ZeltoTelematicsClimateControl');
    // The value counts only when the picker is also enabled, so the next step cannot act on one
    // that still ignores input.
    const untilShown = (picker: string, value: string) =>
      page
        .getByTestId(`CLIMATE.${picker}.STRIP`)
        .and(page.locator(`[aria-valuetext="${value}"]:not([aria-disabled="true"])`))
        .waitFor();
    await untilShown('TEMPERATURE', '20');
    await steerCar(app, { state: { driverSetTemperature: 25 } });
    await untilShown('TEMPERATURE', '25');

    const strip = page.getByTestId('CLIMATE.DURATION.STRIP');
    await strip.hover();
    const { y, height } = (await strip.boundingBox())!;
    await page.mouse.down();
    // hover() put the mouse in the middle of the strip. The drag keeps that height and moves in
    // ten steps, so the strip receives a series of moves as from a real drag.
    await page.mouse.move(385, y + height / 2, { steps: 10 });
    await page.mouse.up();
    await untilShown('DURATION', '5');

    await stopClock(page);
    // Three steps of 0.5 take the 25 reported by the car to 26.5, all within one debounce.
    for (let step = 0; step < 3; step += 1) await page.getByTestId('CLIMATE.TEMPERATURE.NEXT').click();
    await endBurst(page);
    await enterAccessCode(page);
    await page.getByText(texts.telematics.commands.submitClimate.success).waitFor();
    await untilShown('TEMPERATURE', '26.5');
    // A single entry covers three things: the clicks were merged, the temperature set by the car
    // was not sent back, and the new duration went along with the command.
    assert.deepEqual(await listClimateCalls(app), [
      {
        operation: 'controlClimate',
        outcome: 'ok',
        duration: 5,
        enable: true,
        autoConditioner: true,
        temperature: 26.5,
      },
    ]);

    await steerCar(app, { fail: { operation: 'controlClimate', code: 'A00084' } });
    const purification = page.getByRole('switch', { name: texts.telematics.climate.airPurification });
    await purification.click();
    await page.getByText(texts.telematics.messageCodes.A00084).waitFor();
    // Both conditions apply to the same switch: it must be off again and ready for another try.
    await purification.and(page.getByRole('switch', { checked: false, disabled: false })).waitFor();
  },
);

journey('two switches that are tapped quickly both reach the car, in the same order', async (app) => {
  const { page } = app;
  await steerCar(app, { delayMs: 0 });
  await page.clock.install();
  await startAt(app, 'ZeltoTelematicsClimateControl');
  await page.getByTestId('CLIMATE.steeringWheelHeating').click();
  await enterAccessCode(page);
  await untilConfirmed(page, 'steeringWheelHeating');

  const switches = ['isClimateControlEnabled', 'windshieldHeating'];
  await untilStill(page.getByTestId(`CLIMATE.${switches[0]}`));
  // The places are collected in advance because a click on a locator would wait for its button to
  // be enabled, while clicks at coordinates follow each other at once.
  const places = await Promise.all(switches.map((name) => getMiddle(page.getByTestId(`CLIMATE.${name}`))));
  await stopClock(page);
  for (const { x, y } of places) await page.mouse.click(x, y);
  await endBurst(page);
  for (const name of switches) await untilConfirmed(page, name);
  // The first entry is the steering wheel command that was used to enter the access code, so it is
  // left out.
  assert.deepEqual(
    (await listClimateCalls(app)).slice(1).map(({ operation, outcome }) => `${operation} ${outcome}`),
    ['controlClimate ok', 'enableWindshieldHeating ok'],
  );
});

journey('the stored run time is kept when the climate screen opens before the car loads', async (app) => {
  const { page, control } = app;
  const key = `general:${GeneralStorageKeysEnum.ZAV_CLIMATE_DURATION}`;
  await steerCar(app, { delayMs: 0, vehicle: { maxAirDuration: '10,20,30' } });
  // The delay makes the screen open with the stored run time before the list of allowed ones is
  // known.
  await control('faults', { path: '/telematics/*', delayMs: 2000 });
  await startAt(app, 'ZeltoTelematicsClimateControl', undefined, { store: { [key]: 20 } });
  // The three run times of this car have loaded.
  const strip = page.getByTestId('CLIMATE.DURATION.STRIP').and(page.locator('[aria-valuemax="2"]'));
  await strip.waitFor();
  // The strip counts positions from 0, so a maximum of 2 means three run times, and 20 is the
  // middle one. Falling back to the first would show 10.
  assert.equal(await strip.getAttribute('aria-valuetext'), '20');
  assert.equal(await page.evaluate((name) => localStorage.getItem(name), key), '20');
});

journey('an air conditioner without temperature control stays in the selected cooling mode', async (app) => {
  const { page, texts } = app;
  const { allCoolingSystems, allHeatingSystems, cooling } = texts.telematics.climate;
  await steerCar(app, { delayMs: 0, vehicle: { airConditionerType: 0 } });
  await startAt(app, 'ZeltoTelematicsClimateControl');
  const power = page.getByTestId('CLIMATE.isClimateControlEnabled');
  // Each switch covers several devices, so one button that belongs to its mode is used to tell
  // when the car has confirmed.
  const switchOn = async (name: string) => {
    await page.getByRole('switch', { name }).click();
    await untilConfirmed(
      page,
      name === allHeatingSystems ? 'driverSeatHeatingLevel' : 'driverVentilationLevel',
    );
  };

  await page.getByRole('button', { name: cooling, exact: true }).click();
  await enterAccessCode(page);
  await page.getByText(texts.telematics.commands.submitClimate.success).waitFor();
  await power.click();
  await untilConfirmed(page, 'isClimateControlEnabled');
  await switchOn(allHeatingSystems);
  await switchOn(allCoolingSystems);

  // The cooling button and the power button each send 18, so switching on keeps the chosen mode.
  // Each of the two switches then sends the call for the opposite mode before its own, both with
  // the temperature of the mode being chosen: 32 for heating, 18 for cooling.
  assert.deepEqual(
    (await listClimateCalls(app)).map(({ operation, temperature }) => `${operation} ${temperature}`),
    [
      'controlClimate 18',
      'controlClimate 18',
      'onePressCooling 32',
      'onePressHeating 32',
      'onePressHeating 18',
      'onePressCooling 18',
    ],
  );
});
