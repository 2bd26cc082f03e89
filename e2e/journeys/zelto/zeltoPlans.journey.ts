/*
 * Tests the weekly plans for drives, charging and preparation, which share one kind of list and
 * editor, reached through getPlanScreens. Times are entered in the time zone of the browser, while
 * the car keeps minutes after midnight in UTC and weekdays from 1 for Monday to 7 for Sunday.
 * Journeys that check this conversion therefore set the time zone themselves. The first change in
 * a journey asks for the access code and later ones do not. The results are read from the car with
 * readCar, not just from the cards.
 */
import assert from 'node:assert/strict';

import type { CarReport } from '@sandbox/car/carRoutes';

import { whenNotBusy } from '../../support/buttons';
import { CONNECTED_VIN, enterAccessCode, steerCar } from '../../support/car';
import { type Journey, journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';
import { untilStill } from '../../support/untilStill';

/**
 * The three kinds of plans use the same test ids, so one set of helpers fits them all. Locators
 * are looked up only when used, so the set can be made before a screen is open.
 */
function getPlanScreens({ page, texts, control }: Journey) {
  const list = page.getByTestId('ZELTO_PLAN_LIST');
  const editor = page.getByTestId('ZELTO_PLAN_EDITOR');
  return {
    list,
    editor,
    // Finds a card by any part of its text, such as its time or its name, and so does not depend
    // on the order of the list.
    card: (text: string) => list.getByTestId('ZELTO_PLAN_CARD').filter({ hasText: text }),
    check: (name: string) => editor.getByRole('checkbox', { name }).click(),
    /** The button is below the edge: a tap while the page still scrolls to it would be lost. */
    heatRearWindow: async () => {
      const button = editor.getByTestId('CLIMATE.rearWindowAirDefrost');
      await button.scrollIntoViewIfNeeded();
      await untilStill(button);
      await button.click();
    },
    // Waits until the button is not busy, so a second save in a journey does not collide with the
    // first.
    submit: () => whenNotBusy(editor.getByRole('button', { name: texts.common.save })).click(),
    readCar: () => control<CarReport>(`cars/${CONNECTED_VIN}`),
    // The chosen time is taken over only by the apply button, and it has to be in the form
    // "01:30".
    setTime: async (label: string, time: string) => {
      await editor.getByRole('button', { name: label }).click();
      await page.getByLabel(texts.common.chooseTime).fill(time);
      await page.getByRole('button', { name: texts.common.apply }).click();
    },
  };
}

journey(
  'a drive cannot be added until the list has loaded, and Monday 01:30 in Moscow is sent as Sunday 22:30 UTC',
  async (app) => {
    const { page, texts } = app;
    const { list, editor, card, check, submit, readCar, setTime } = getPlanScreens(app);
    const { edit, list: listTexts } = texts.telematics.driveSchedule;
    const add = list.getByRole('button', { name: listTexts.add });
    await steerCar(app, {
      delayMs: 0,
      fail: { operation: 'getDrivePreparationConfig', code: 'A00081', times: 2 },
    });
    await startAt(app, 'ZeltoTelematicsDriveList');

    const retry = list.getByRole('button', { name: texts.common.tryAgain });
    await retry.waitFor();
    // count does not wait, so the check comes after the retry button has appeared. While the list
    // is unknown there must be no add button at all.
    assert.equal(await add.count(), 0);
    await retry.click();
    await add.last().click();

    // The editor is still empty, so saving must stop at the required start time and send nothing.
    await submit();
    await editor.getByText(texts.about.thisFieldRequired).waitFor();
    await setTime(edit.startTime, '01:30');
    await check(texts.common.oneTime);
    await check('Monday');
    await submit();
    await enterAccessCode(page);

    await editor.waitFor({ state: 'detached' });
    await card('01:30').getByText('Mon').waitFor();
    const { drives } = await readCar();
    // Moscow is three hours ahead of UTC, so 01:30 becomes 22:30 of the day before: 22 * 60 + 30 =
    // 1350. The day before Monday (1) has to wrap round to Sunday (7), not to 0.
    assert.deepEqual(
      drives.map(({ startTime, weekDays }) => ({ startTime, weekDays })),
      [{ startTime: 1350, weekDays: [7] }],
    );
  },
  { context: { timezoneId: 'Europe/Moscow' } },
);

journey(
  'the switches of charging plans stay correct after a refusal and a new order, and an edit west of UTC changes the day',
  async (app) => {
    const { page, texts } = app;
    const { editor, card, submit, readCar, setTime } = getPlanScreens(app);
    const { edit } = texts.telematics.chargeSchedule;
    // No operation is named, so the refusal meets the first command that is sent, which is the
    // first tap on a switch.
    await steerCar(app, { delayMs: 0, fail: { code: 'A00084' } });
    await startAt(app, 'ZeltoTelematicsChargeList');
    const toggle = (time: string, checked: boolean) =>
      card(time).getByRole('switch', { checked, disabled: false });

    await toggle('15:00', true).click();
    await enterAccessCode(page);
    // The locator asks for a switch that is on and enabled. It matches again only when the refused
    // change has been taken back, so the second tap really turns the plan off.
    await toggle('15:00', true).click();
    await toggle('15:00', false).waitFor();
    await toggle('01:00', false).click();
    await toggle('01:00', true).waitFor();
    // Turning on one plan may change the order of the cards, so the other plan is checked once
    // more, by its time and not by its position.
    await toggle('15:00', false).waitFor();

    await card('01:00').getByRole('button', { name: texts.common.edit }).click();
    await editor.getByLabel(edit.duration).fill('-5');
    await submit();
    await editor.getByText(edit.negativeDuration).waitFor();
    // Zero is a valid duration, unlike the negative value before it.
    await editor.getByLabel(edit.duration).fill('0');
    await setTime(edit.startTime, '21:00');
    await submit();
    await editor.waitFor({ state: 'detached' });

    const { charges } = await readCar();
    // Bogota is five hours behind UTC, so 21:00 becomes 02:00 of the next day: 120 minutes, and
    // Saturday (6) turns into Sunday (7). The other plan starts at 15:00, which is 20:00 in UTC or
    // 1200 minutes, and keeps its days.
    assert.deepEqual(
      charges.map(({ startTime, weekDays, duration, isEnabled }) => [
        startTime,
        weekDays,
        duration,
        isEnabled,
      ]),
      [
        [120, [7], 0, true],
        [1200, [1, 2, 3, 4, 5], 390, false],
      ],
    );
  },
  // UTC-5 all year.
  { context: { timezoneId: 'America/Bogota' } },
);

journey(
  'a preparation plan is created, started, stopped and deleted',
  async (app) => {
    const { page, texts } = app;
    const { list, editor, card, check, submit, readCar, setTime, heatRearWindow } = getPlanScreens(app);
    const { preparation, remoteControl } = texts.telematics;
    await steerCar(app, { delayMs: 0 });
    await startAt(app, 'ZeltoTelematicsPreparationList');
    await list.getByRole('button', { name: preparation.list.add }).click();

    await editor.getByLabel(preparation.edit.name).fill('На дачу');
    await setTime(preparation.edit.startTime, '05:00');
    await check('Friday');
    // A name, a time and a day are not enough: a plan without any preparation option must not be
    // saved.
    await submit();
    await editor.getByText(remoteControl.preparationOptionRequired).waitFor();
    await heatRearWindow();
    await submit();
    await enterAccessCode(page);

    // The seeded plan starts twenty minutes earlier.
    await page.getByText(texts.telematics.messageCodes.A03001).waitFor();
    // The editor stays open with its input after the refusal, so only the time has to be changed
    // before the next save.
    await setTime(preparation.edit.startTime, '09:00');
    await submit();
    await editor.waitFor({ state: 'detached' });

    const plan = card('На дачу');
    const deleteButton = plan.getByRole('button', { name: texts.common.delete });
    await plan.getByRole('button', { name: 'Start now' }).click();
    const stop = plan.getByRole('button', { name: 'Stop now' });
    await stop.waitFor();
    const { state, plans } = await readCar();
    // A started plan turns on the front conditioner along with the rear window heating that was
    // chosen. The new plan is the last one in the car and has got the id '2'.
    assert.deepEqual(
      [state.frontConditioner, state.rearWindowAirDefrost, plans.at(-1)?.id],
      [true, true, '2'],
    );
    // While a preparation runs, its plan cannot be deleted and no other plan can be started.
    // isDisabled does not wait, so both checks rely on the stop button that has appeared before.
    assert.ok(await deleteButton.isDisabled());
    assert.ok(await card('На работу').getByRole('button', { name: 'Start now' }).isDisabled());

    await stop.click();
    // Playwright waits until the button is enabled, so this click happens only after the stop has
    // taken effect.
    await deleteButton.click();
    await page.getByRole('alertdialog').getByRole('button', { name: texts.common.alertOK }).click();
    await plan.waitFor({ state: 'detached' });
    const after = await readCar();
    assert.deepEqual(
      [after.state.frontConditioner, after.plans.map(({ name }) => name)],
      [false, ['На работу']],
    );

    const start = card('На работу').getByRole('button', { name: 'Start now' });
    await start.click();
    await card('На работу').getByRole('button', { name: 'Stop now' }).waitFor();
    // Leaving the list matters: the preparation is ended in the car while the screen is closed,
    // and the reopened list has to show the new state instead of the one it showed last.
    await list.getByTestId('BACK_BUTTON').click();
    await list.waitFor({ state: 'detached' });
    // The preparation ends by itself.
    await steerCar(app, { plans: after.plans });
    await openRoute(page, 'ZeltoTelematicsPreparationList');
    await start.waitFor();
  },
  { context: { timezoneId: 'UTC' } },
);

journey('changing one plan keeps the plans that another phone has saved meanwhile', async (app) => {
  const { page, texts } = app;
  const { card, editor, submit, readCar, setTime, check, heatRearWindow } = getPlanScreens(app);
  // Builds a drive for Monday in the car's own format, so 240 means 04:00 in UTC.
  const weekly = (startTime: number) => ({ startTime, weekDays: [1], isEnabled: true });
  await steerCar(app, { delayMs: 0, drives: [weekly(240)] });
  await startAt(app, 'ZeltoTelematicsDriveList');
  // The app must have loaded the old list before the other phone saves, or there would be nothing
  // outdated to test.
  await card('').waitFor();
  // The drive at 600 is put in front, so the drive at 240 moves from the first to the second
  // place. The app still shows one card. If it changed the first entry or sent its old list, the
  // wrong drive would be turned off or the new one lost.
  await steerCar(app, { drives: [weekly(600), weekly(240)] });
  await card('').getByRole('switch', { checked: true }).click();
  await enterAccessCode(page);
  await card('').nth(1).waitFor();
  // The second card can appear before the car has stored the change, so the car is read until both
  // drives are as expected.
  await retryUntilPasses(async () => {
    const { drives } = await readCar();
    assert.deepEqual(
      drives.map(({ startTime, isEnabled }) => [startTime, isEnabled]),
      [
        [600, true],
        [240, false],
      ],
    );
  });

  const { preparation } = texts.telematics;
  await openRoute(page, 'ZeltoTelematicsPreparationList');
  const [seeded] = (await readCar()).plans;
  await page.getByRole('button', { name: preparation.list.add }).click();
  await editor.getByLabel(preparation.edit.name).fill('На дачу');
  await setTime(preparation.edit.startTime, '12:00');
  // On a workday some time zones would bring it too close to the seeded plan.
  await check('Saturday');
  await heatRearWindow();
  // The other phone has used the id that this phone would choose for its new plan.
  await steerCar(app, { plans: [seeded!, { ...seeded!, id: '2', name: 'С работы', weekDays: [3] }] });
  await submit();
  await editor.waitFor({ state: 'detached' });
  // All three names must be there. If the app had kept '2' as the id of its new plan, the two
  // plans would share one id and one could replace the other.
  assert.deepEqual(
    (await readCar()).plans.map(({ name }) => name),
    ['На работу', 'С работы', 'На дачу'],
  );
});

journey('a plan that is saved again after a missing response exists only once', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  const { list, editor, check, submit, readCar, setTime, heatRearWindow } = getPlanScreens(app);
  const { driveSchedule, preparation } = texts.telematics;
  expectConsoleErrors(/net::ERR_/);
  const loseResponse = (operation: string) =>
    page.route(
      `**/sandbox/car/${operation}`,
      async (route) => {
        // The request really reaches the car and is carried out, and only then is the response
        // thrown away. The app sees a failed request although the plan is already saved. The route
        // works once, so the second save goes through normally.
        await route.fetch();
        await route.abort();
      },
      { times: 1 },
    );
  const saveTwice = async (operation: string, isFirst = false) => {
    await loseResponse(operation);
    // The toast of the first missing response may still be there at the second.
    const losing = page.waitForEvent('requestfailed', (request) => request.url().endsWith(operation));
    await submit();
    // Only the very first command needs the access code, so the later call for preparation plans
    // leaves this step out.
    if (isFirst) await enterAccessCode(page);
    await losing;
    await page.getByText(texts.telematics.messageCodes.CV10).first().waitFor();
    // The same editor is saved again without changes. The app has to recognise that the plan is
    // already in the car, or it would be there twice.
    await submit();
    await editor.waitFor({ state: 'detached' });
  };
  await steerCar(app, { delayMs: 0, drives: [] });
  await startAt(app, 'ZeltoTelematicsDriveList');
  await list.getByRole('button', { name: driveSchedule.list.add }).last().click();
  await setTime(driveSchedule.edit.startTime, '07:00');
  await check('Monday');
  await saveTwice('configureDrivePreparation', true);
  assert.equal((await readCar()).drives.length, 1);

  await openRoute(page, 'ZeltoTelematicsPreparationList');
  await page.getByRole('button', { name: preparation.list.add }).click();
  await editor.getByLabel(preparation.edit.name).fill('На дачу');
  await setTime(preparation.edit.startTime, '12:00');
  await check('Saturday');
  await heatRearWindow();
  await saveTwice('configurePreparation');
  // Preparation plans are saved by another operation than drives, so the rule is tested for them
  // as well: the seeded plan and a single new one.
  assert.deepEqual(
    (await readCar()).plans.map(({ name }) => name),
    ['На работу', 'На дачу'],
  );
});

journey('a drive that is edited in another time zone still starts at the same moment', async (app) => {
  const { page, texts } = app;
  const { card, editor, submit, readCar } = getPlanScreens(app);
  const device = await page.context().newCDPSession(page);
  const flyTo = async (timezoneId: string) => {
    // Clear the first override: a second one does not replace it.
    await device.send('Emulation.setTimezoneOverride', { timezoneId: '' });
    await device.send('Emulation.setTimezoneOverride', { timezoneId });
  };
  // The time zone is set before the app opens, so the list is shown in Moscow time from the start.
  await flyTo('Europe/Moscow');
  // 240 minutes are 04:00 in UTC. That is 07:00 in Moscow, three hours ahead, and 09:00 in
  // Yekaterinburg, five hours ahead.
  const drive = { startTime: 240, weekDays: [1], isEnabled: true };
  await steerCar(app, { delayMs: 0, drives: [drive] });
  await startAt(app, 'ZeltoTelematicsDriveList');
  await card('07:00').getByText('Mon').waitFor();

  await flyTo('Asia/Yekaterinburg');
  // The card shows the old time until it re-renders.
  await card('').getByRole('button', { name: texts.common.edit }).click();
  await editor.getByText('09:00').waitFor();
  // Nothing is changed in the editor. Saving must turn 09:00 back into 240 with the new offset;
  // with the old one it would become 06:00 in UTC, or 360.
  await submit();
  await enterAccessCode(page);
  await editor.waitFor({ state: 'detached' });
  await card('09:00').getByText('Mon').waitFor();
  const [{ startTime, weekDays }] = (await readCar()).drives as [typeof drive];
  assert.deepEqual([startTime, weekDays], [drive.startTime, drive.weekDays]);
});
