/*
 * Drives the app in a browser page against a sandbox service, and lets waits on texts and test ids
 * serve as most of its checks. One journey activates a new unit and follows it through the guide,
 * the remote control and the news screen, so later steps depend on the state that earlier ones
 * left in the running app. The other sends a support request twice, through a fault that the
 * sandbox raises once, and then reads back what the sandbox stored. Expected console errors are
 * registered before the step that causes them.
 */
import assert from 'node:assert/strict';

import { ACTIVATION_CARD_CODE } from '@sandbox/data/cars';
import { users } from '@sandbox/data/users';
import type { SimulatedUnit } from '@sandbox/unit/SimulatedUnit';

import { whenNotBusy } from '../../support/buttons';
import { hold } from '../../support/car';
import { closeDialog } from '../../support/forms';
import { carWithoutUnit, journey } from '../../support/journey';
import { openRoute, startAt } from '../../support/startAt';
import { reportUntil, UNIT_VIN } from '../../support/unit';

const NEW_VIN = 'XLNY25B18R0000104';

journey('a user activates a unit after a wrong code, and the guide opens the remote control', async (app) => {
  const { page, texts } = app;
  const { common, telematics } = texts;
  app.expectConsoleErrors(carWithoutUnit, /status of 400.*\/activate/);
  await startAt(app, 'ZavozTelematicsSupport', { vin: NEW_VIN }, { user: users[1] });
  // Like the car's details, this screen leaves a failed query for the unit in the cache.
  await page.getByTestId('TEXT_AREA').waitFor();
  // Moving on inside the running app keeps the failed query cached, so the activation has to
  // replace it.
  await openRoute(page, 'ZavozTelematicsActivation', { vin: NEW_VIN });

  const form = page.getByTestId('ZAVOZ_ACTIVATION');
  const code = form.getByRole('textbox', { name: telematics.activation.cardCode });
  // Playwright matches names by substring unless told otherwise, so exact keeps longer button
  // names that contain this text out.
  const activate = whenNotBusy(form.getByRole('button', { name: telematics.activation.button, exact: true }));
  await code.fill('ZV-0000-0000');
  await activate.click();
  // The dialog must show the app's own text followed by the reason in parentheses; a general error
  // dialog does not match.
  const refusal = page
    .getByRole('dialog')
    .filter({ hasText: `${telematics.activation.error.text} (Неверный код карты)` });
  await refusal.getByRole('button', { name: common.cancel }).click();
  await code.fill(ACTIVATION_CARD_CODE);
  await activate.click();

  const guide = page.getByTestId('ZAVOZ_ONBOARDING');
  const pages: (string | null)[] = [];
  // The loop reads pages 1 to 9 and stores them from index 0. Waiting for the counter first
  // prevents reading the page that is just being left. Page 10 is handled after the loop because
  // it is closed rather than continued.
  for (let step = 1; step < 10; step++) {
    await guide.getByText(`${step}/10`).waitFor();
    pages.push(await guide.textContent());
    await guide.getByRole('button', { name: common.continue }).click();
  }
  await guide.getByText('10/10').waitFor();
  await guide.getByRole('button', { name: common.close }).last().click();
  await guide.waitFor({ state: 'detached' });
  await page.getByTestId('ZAVOZ_COMMAND.REMOTEON').waitFor();
  await page.getByTestId('ZAVOZ_MAIN_INDICATORS').getByText('38').first().waitFor();
  // For a unit without a guard mode, the bar contains the lock button.
  const lock = page.getByTestId('ZAVOZ_COMMAND.LOCK_OFF');
  // The locator is resolved again for the next wait, so the button keeps this test id while its
  // text changes to the LOCK_ON action.
  await hold(lock);
  await lock.getByText(telematics.commands.LOCK_ON.action).waitFor();

  // The guide shows the same icons for the bell and the engine as the real buttons.
  for (const [picture, control] of Object.entries({
    3: 'ZAVOZ_EVENTS_BUTTON',
    4: 'ZAVOZ_COMMAND.REMOTEON',
  })) {
    // Takes the first character from the private use area, where icon fonts keep their glyphs. The
    // keys are indexes into pages: 3 is the text read at step 4, the page marked 4/10.
    const [glyph] = /[\ue000-\uf8ff]/.exec((await page.getByTestId(control).textContent())!)!;
    assert.ok(pages[Number(picture)]!.includes(glyph), control);
  }

  const { title, noScore } = telematics.zidaduSettings.drivingStyle;
  await page.getByText(title).click();
  await page.getByText(noScore).waitFor();

  // The new unit sends updates without a restart of the app.
  await openRoute(page, 'News');
  const card = page.getByTestId('ZAVOZ_ENTRY_CARD');
  await card.getByText(`38${common.liter}`).waitFor();
  await reportUntil(app, { state: { FUEL_VALUE: 21 } }, card.getByText(`21${common.liter}`), NEW_VIN);
});

journey('a support request is kept after a failure, and arrives with the typed subject', async (app) => {
  const { page, texts, control } = app;
  await startAt(app, 'ZavozTelematicsSupport');
  const screen = page.getByTestId('ZAVOZ_SUPPORT');
  const send = whenNotBusy(screen.getByRole('button', { name: texts.arvel.sendRequest }));

  await screen.getByTestId('ZAVOZ_SUPPORT.CAR').click();
  await screen.getByTestId('TEXT_AREA').fill('Не приходит координата');
  await screen.getByTestId('CHECKBOX').click({ position: { x: 12, y: 20 } });
  await screen.getByRole('button', { name: texts.about.topic }).click();
  await page.getByText(texts.appSurvey.expectationQuestion.options.other).click();
  await screen.getByTestId('SUBJECT_FIELD').waitFor();
  // The other topic requires a subject, so the button has to stay disabled while that field is
  // empty.
  await send.and(page.locator(':disabled')).waitFor();
  await screen.getByTestId('SUBJECT_FIELD').fill('Карта');

  app.expectConsoleErrors(/status of 503/);
  await control('faults', { path: '*/support-form', status: 503, times: 1 });
  await send.click();
  await closeDialog(app, texts.request.error.title);
  // Nothing is filled in again between the two attempts, so the second one succeeds only if the
  // form kept its values.
  await send.click();
  await closeDialog(app, texts.request.success.title);
  await screen.waitFor({ state: 'detached' });

  const { supportRequests } = await control<SimulatedUnit>(`units/${UNIT_VIN}`);
  // Comparing the whole list also shows that the refused attempt stored no request of its own.
  assert.deepEqual(
    supportRequests.map(({ subject, body, email }) => [subject, body, email]),
    [['Карта', 'Не приходит координата', 'vera@example.com']],
  );
});
