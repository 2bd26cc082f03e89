/*
 * Activates cars with an access code, unbinds one again, and checks when the onboarding counts as
 * seen. Entering a full code is what sends the request, so waits for requests, responses and
 * toasts are started together with the entry, and the input is emptied before each retry. The
 * first journey runs in a fixed order: activation replaces the seeded code, and unbinding then
 * accepts only the new one. Results are read from the sandbox car, from the request body or from
 * the page's storage.
 */
import assert from 'node:assert/strict';

import type { CarReport } from '@sandbox/car/carRoutes';
import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';
import { fleetOwner } from '@sandbox/data/users';

import { findButton } from '../../support/buttons';
import { journey, type Journey } from '../../support/journey';
import { openRoute, startAt } from '../../support/startAt';
import { waitForTransient } from '../../support/transients';

const VIN = 'XAVX14A22K0000103';
const NEW_CODE = '135790';

/**
 * fill() replaces the whole value, so an empty string clears the input.
 */
const enterCode = ({ page }: Journey, code: string) =>
  page.getByTestId('ZELTO_CODE_SETUP').getByTestId('CODE_INPUT').fill(code);

journey('an owner activates a car, and can unbind it only with the new access code', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { activation, messageCodes, settings } = texts.telematics;
  const codeScreen = page.getByTestId('ZELTO_CODE_SETUP');
  // Builds a predicate that searches the raw request body for both the event code and the VIN, so
  // reports about other cars do not match. A request without a body gives false.
  const isReport = (code: string) => (response: { request(): { postData(): string | null } }) =>
    !!response.request().postData()?.includes(`"func":"${code}"`) &&
    !!response.request().postData()?.includes(`"vin":"${VIN}"`);
  expectConsoleErrors(/status of 503/);
  await startAt(app, 'ZeltoTelematicsActivation', { vin: VIN });
  await page.getByRole('button', { name: activation.setupCodeButton }).click();

  await control('faults', { path: '/telematics/v1/zelto/account', method: 'POST', status: 503, times: 1 });
  await enterCode(app, NEW_CODE);
  await codeScreen.getByText(texts.errorBoundary.title).waitFor();
  // Entering the same code again would leave the value unchanged, so it is cleared to make the
  // next entry count as a change.
  await enterCode(app, '');
  // The entry comes last in the list because the waits must already be listening when it triggers
  // the requests.
  await Promise.all([
    page.waitForResponse(isReport('SB00010')),
    page.waitForResponse(
      (response) =>
        response.url().endsWith('/getVehicleState') && !!response.request().postData()?.includes(VIN),
    ),
    enterCode(app, NEW_CODE),
  ]);
  await page.waitForURL(/\/garage$/);
  const { calls, events } = await control<CarReport>(`cars/${VIN}`);
  // The car's log starts with the state query, which shows that no command was sent to the car
  // before it.
  assert.deepEqual(calls[0], { operation: 'getVehicleState', args: [], outcome: 'ok' });
  assert.deepEqual(events[0]?.valueList, [
    { pValue: 'bind_vin', value: VIN },
    { pValue: 'enginenumber', value: 'E0000103' },
  ]);

  await openRoute(page, 'ZeltoTelematicsCodeSetup', { type: 'unbind', vin: VIN });
  // This code was valid until the activation set a new one, so it now has to be refused with
  // A00285.
  await enterCode(app, SEEDED_ACCESS_CODE);
  await codeScreen.getByText(messageCodes.A00285).waitFor();
  await enterCode(app, '');
  await Promise.all([
    page.waitForResponse(isReport('SB00011')),
    page.getByText(settings.unbindSucceed).waitFor(),
    enterCode(app, NEW_CODE),
  ]);
  await codeScreen.waitFor({ state: 'detached' });
});

journey('a fleet owner activates several cars, and a toast shows the progress', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/ERR_.*activate-telematics/);
  const vinList = ['XAVX14F00P0001002', 'XAVX12F00P0001005'];
  await page.clock.install();
  await startAt(app, 'ZeltoTelematicsActivation', { isAll: false, vinList }, { user: fleetOwner });
  await page.getByRole('button', { name: texts.telematics.activation.setupCodeButton }).click();

  // The connection breaks once without an answer, so the app can only say that the result is
  // unconfirmed.
  await control('faults', { path: '*/activate-telematics', method: 'POST', kind: 'drop', times: 1 });
  await waitForTransient(page.getByText(texts.connection.unconfirmed), {
    cause: () => enterCode(app, NEW_CODE),
  });
  await enterCode(app, '');
  // Only the first result is needed: the request itself, whose body must list both cars in the
  // given order.
  const [order] = await Promise.all([
    page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().endsWith('/activate-telematics'),
    ),
    // After a while the toast shrinks to a line without this link.
    page.getByText(texts.jobs.goToDetail).waitFor(),
    enterCode(app, NEW_CODE),
  ]);
  const { items, payload } = order.postDataJSON() as { items: string[]; payload: { language: string } };
  assert.deepEqual([items, payload.language], [vinList, 'EN']);
  await page.waitForURL(/\/garage$/);
});

journey('the onboarding counts as seen when finished or skipped, but not when closed', async (app) => {
  const { page, texts } = app;
  const slides = page.getByTestId('ZELTO_ONBOARDING');
  const press = (name: string) => findButton(slides, name).click();
  // Runs in the page to reach the app's own storage. A missing key gives null, which counts as not
  // seen.
  const isSeen = () => page.evaluate(() => localStorage.getItem('general:zavOnboardingFinished') === 'true');
  await startAt(app, 'ZeltoTelematicsOnboarding');
  await press(texts.common.close);
  await slides.waitFor({ state: 'detached' });
  assert.equal(await isSeen(), false);

  await openRoute(page, 'ZeltoTelematicsOnboarding', { screenAfterFinished: 'Conditions' });
  await press(texts.common.continue);
  // Skipping after a single step is enough to set the flag, while closing above left it unset.
  await press(texts.common.skip);
  await slides.waitFor({ state: 'detached' });
  assert.equal(await isSeen(), true);
});
