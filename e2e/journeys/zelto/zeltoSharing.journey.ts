/*
 * Follows a grant of access to a car from both ends: the owner creates, changes and revokes it on
 * the screens, and a friend uses the car until the owner takes the grant back. The first journey
 * also reads the grants through the API, to compare them with what the cards show. In the second
 * the page belongs to the friend, so the owner acts through a separate API caller. Both end by
 * checking what the sandbox car recorded.
 */
import { format } from 'date-fns/format';
import assert from 'node:assert/strict';

import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';
import type { ZeltoSharedAccess } from '@/api/telematics/zeltoSharingRecords';
import type { CarReport } from '@sandbox/car/carRoutes';
import { users } from '@sandbox/data/users';

import { whenNotBusy } from '../../support/buttons';
import { CONNECTED_VIN, enterAccessCode, hold, listCommands, steerCar } from '../../support/car';
import { closeDialog } from '../../support/forms';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { shareCar } from '../../support/shareCar';
import { createApiCallerAs } from '../../support/signedIn';
import { startAt } from '../../support/startAt';

const friend = users[1]!;
const ACCESSES = `/telematics/v1/zelto/vehicle/authority?vin=${CONNECTED_VIN}`;

journey('an owner shares the car, changes the access and revokes it at the second try', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { activation, messageCodes, shareAccess } = texts.telematics;
  expectConsoleErrors(/ERR_.*\/authority/);
  const form = page.getByTestId('SHARE_ACCESS');
  const card = page.getByTestId('SHARE_LIST.ITEM');
  const callApi = await startAt(app, 'ZeltoTelematicsShareList');
  const readAccesses = async () => (await callApi<ZeltoReply<ZeltoSharedAccess[]>>(ACCESSES)).body!;
  // Looks at the first grant only: gives the ids of the functions that are switched on, or
  // undefined when nothing is shared.
  const readGranted = async () =>
    (await readAccesses())[0]?.authorityList?.filter(({ state }) => state).map(({ id }) => id);

  // When the functions fail to load, the form must not show: it would share the car without any function.
  await control('faults', { path: '*/remote-control/items', status: 200, body: { code: 'A00085' } });
  // The fault answers with status 200 and puts the failure in the body's code, so the app has to
  // look at the code to notice it.
  await page.getByRole('button', { name: shareAccess.edit.title }).click();
  await form.getByTestId('LOAD_FAILURE').waitFor();
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await form.getByRole('button', { name: texts.common.tryAgain }).click();

  const phone = form.getByTestId('PHONE_INPUT');
  await phone.fill('+7 (900) 000-00-01');
  await form.getByText(shareAccess.edit.wrongUser).waitFor();
  await phone.fill('+7 (900) 000-00-99');
  await form.getByText(shareAccess.edit.noUser).waitFor();
  // Ticked while the number is still refused, so the choice has to outlive the correction of the
  // number.
  await form.getByRole('checkbox', { name: 'Центральный замок' }).click();
  await phone.fill('+7 (900) 000-00-02');
  // Share for today only.
  await form
    .getByText(/^[\d.]{10}$/)
    .last()
    .click();
  await page.getByTestId('SHARE_ACCESS.endDate.DATA_PICKER').fill(format(new Date(), 'yyyy-MM-dd'));
  await page.getByRole('button', { name: 'Готово' }).click();
  await form.getByRole('button', { name: activation.setupCodeButton }).click();
  await control('faults', { path: '*/vehicle/authority', method: 'POST', kind: 'drop', times: 1 });
  await enterAccessCode(page);
  await closeDialog(app, texts.connection.unconfirmed);
  await enterAccessCode(page);
  // The dropped request leaves the outcome unknown, so the second try brings the same warning back
  // and goes on only after `sendAgain` is chosen.
  await closeDialog(app, texts.connection.unconfirmed, texts.connection.sendAgain);
  // A locator that matches twice makes Playwright throw, so a duplicate grant after the repeated
  // request would fail here.
  await card.getByText('Тихий Глеб').waitFor();
  assert.deepEqual(await readGranted(), [1, 2]);
  // Kept to show that changing the functions leaves the end of the period alone.
  const { endTime } = (await readAccesses())[0]!;

  await card.getByRole('button', { name: texts.common.edit }).click();
  await form.getByRole('checkbox', { name: 'Климат' }).click();
  await form.getByRole('button', { name: texts.common.save }).click();
  await card.getByText('Климат').waitFor();
  assert.deepEqual(await readGranted(), [1, 2, 4]);
  assert.equal((await readAccesses())[0]!.endTime, endTime);
  assert.equal(await page.getByTestId('SHARE_LIST').count(), 1);

  const revoke = async () => {
    await card.getByRole('button', { name: texts.common.delete }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: texts.common.alertOK }).click();
  };
  await control('faults', { path: '*/permissions/remove', status: 200, body: { code: 'A00085' }, times: 1 });
  // The message is awaited from before the click, as it may show only briefly.
  await Promise.all([page.getByText(messageCodes.A00085).waitFor(), revoke()]);
  await revoke();
  await page.getByText(shareAccess.list.empty).waitFor();
  assert.deepEqual(await readAccesses(), []);
  // The events may be recorded later than the screen changes. The Set drops repeats but keeps the
  // order of first appearance, so SB00013 must have come before SB00014.
  await retryUntilPasses(async () => {
    const { events } = await control<CarReport>(`cars/${CONNECTED_VIN}`);
    assert.deepEqual([...new Set(events.map(({ func }) => func))], ['SB00013', 'SB00014']);
  });
});

journey('a friend can use only the granted functions of a shared car, until it is revoked', async (app) => {
  const { page, texts } = app;
  const callApiAsOwner = await createApiCallerAs(app, users[0]!);
  await shareCar(callApiAsOwner, friend, [2]);
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'ZeltoTelematicsRemoteControl', undefined, { user: friend });
  const hub = page.getByTestId('ZELTO_HUB');
  const lock = hub.getByTestId('ZELTO_LOCK_BUTTON');

  await hold(lock);
  await enterAccessCode(page);
  await whenNotBusy(lock).and(page.locator('[aria-pressed="true"]')).waitFor();
  assert.ok(await hub.getByTestId('ZELTO_ENGINE_BUTTON').isDisabled());
  // When the consumption shows, the app has loaded the car and knows its owner.
  await hub.getByText(texts.common.literPer100Km).waitFor();
  assert.equal(await hub.getByText(texts.telematics.shareAccess.title).count(), 0);

  const { body } = await callApiAsOwner<ZeltoReply<ZeltoSharedAccess[]>>(ACCESSES);
  // The friend's page is not reloaded, so its lock button still looks usable and the refusal has
  // to come from the server.
  await callApiAsOwner('/telematics/v1/zelto/vehicle/permissions/remove', { id: body![0]!.id }, 'PATCH');
  await Promise.all([page.getByText(texts.telematics.messageCodes.A00088).waitFor(), hold(lock)]);
  const commands = (await listCommands(app)).filter((call) => call.includes('Doors'));
  // The second hold asks to lock, as the first had unlocked the doors; it is listed with the
  // refusal code instead of `ok`.
  assert.deepEqual(commands, ['unlockDoors() ok', 'lockDoors() A00088']);
});
